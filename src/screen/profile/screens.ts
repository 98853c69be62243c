import { screen } from '~/kit/navigator/navigator'

export const FavouriteDetailsScreen = screen(() => import('./favourite_post/favourite_details_screen'))
export const CustomerPostFindRoomScreen = screen(() => import('./customer_post/find_room/customer_post_find_room_screen'))
export const CustomerPostRoommateScreen = screen(() => import('./customer_post/roommate/customer_post_roommate_screen'))
export const HelpPostDetailsScreen = screen(() => import('./help_post/help_post_details_screen'))
