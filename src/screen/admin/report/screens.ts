/*
 * Keeps both screens behind dynamic imports, so that their code is loaded separately.
 */
import { screen } from '~/kit/navigator/navigator'

export const ReportScreen = screen(() => import('./report_screen'))
export const ChooseTimeScreen = screen(() => import('./choose_time/choose_time_screen'))
