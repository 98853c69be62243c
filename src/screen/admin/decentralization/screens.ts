import { screen } from '~/kit/navigator/navigator'

export const AddDecentralizationScreen = screen(() => import('./add_decentralization_screen'))
export const UpdateDecentralizationScreen = screen(() => import('./update_decentralization_screen'))
