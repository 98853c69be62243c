import { screen } from '~/kit/navigator/navigator'

export const AddServiceScreen = screen(() => import('./service/add_service/add_service_screen'))
