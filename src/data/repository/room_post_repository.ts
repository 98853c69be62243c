/*
 * Declares the calls around room posts: finding and reading them, counting calls made from them,
 * and asking for a quick search or a reservation. Each entry is built by `LumoService` from a
 * path, a reader for the reply and the names of what may be sent, so there is no request code
 * here.
 */
import { LumoService } from '~/data/remote/clients'
import { dataOf, pageOf, SuccessResponse } from '~/data/remote/reply'
import { LocationFindReq } from '~/data/remote/response_request/search'
import { whole } from '~/data/remote/rest_client'
import { FindFastMotel } from '~/model/find_fast_motel'
import { MotelPost } from '~/model/motel_post'
import { ReservationMotel } from '~/model/reservation_motel'
import { amenityKeys } from './amenity_keys'

/**
 * Callers pass one object with these camelCase names; they travel in snake_case, in the order
 * listed, and `{id}` is filled from the same object. Thus `hasPet` comes after `page` and before
 * `moneyFrom` in the query, an order that the request test compares as text.
 */
export const RoomPostRepository = {
  getAllRoomPost: LumoService.get(
    'user/community/mo_posts',
    pageOf(MotelPost),
    'page search wards district province',
    amenityKeys,
    'moneyFrom moneyTo descending sortBy phoneNumber listType',
  ),
  getRoomPost: LumoService.get('user/community/mo_posts/{id}', dataOf(MotelPost)),
  getAllRoomPostSimilar: LumoService.get('user/community/mo_posts/similar_posts/{id}', pageOf(MotelPost), 'page'),
  getAllMoPostLocationFind: LumoService.repeatable(
    'user/community/post_loca_nearest',
    pageOf(MotelPost),
    whole(LocationFindReq),
    'page',
  ),
  callRequest: LumoService.repeatable('user/community/statistic_call_post/{id}', SuccessResponse),
  callFindRoom: LumoService.repeatable('user/community/call_post_find_motel/{id}', SuccessResponse),
  callPostRoommate: LumoService.repeatable('user/community/call_post_roommate/{id}', SuccessResponse),
  addFindFastMotel: LumoService.post('user/community/find_fast_motels', dataOf(FindFastMotel), whole(FindFastMotel)),
  addReservationMotel: LumoService.post('user/community/reservation_motel', dataOf(ReservationMotel), whole(ReservationMotel)),
}
