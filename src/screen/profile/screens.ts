/*
 * Each page sits behind a dynamic import, so its code loads on demand.
 */
import { screen } from '~/kit/navigator/navigator'

export const FavouriteDetailsScreen = screen(() => import('./favourite_post/favourite_details_screen'))
export const HelpPostDetailsScreen = screen(() => import('./help_post/help_post_details_screen'))
