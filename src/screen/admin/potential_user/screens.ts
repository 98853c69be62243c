/*
 * Turns the lead's detail page into a navigation target behind a dynamic import.
 */
import { screen } from '~/kit/navigator/navigator'

export const PotentialDetailScreen = screen(() => import('./potential_detail/potential_detail_screen'))
