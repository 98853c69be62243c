/*
 * Reads pages of towers and of two kinds of posts; a page without rows gives an empty list, not
 * null.
 */
import { PostFindRoom } from '~/model/post_find_room'
import { PostRoommate } from '~/model/post_roommate'
import { orEmpty } from '~/model/record'
import { Tower } from '~/model/tower'
import { pageOf } from '../reply'

export const AllTowerRes = pageOf(Tower, orEmpty)
export const AllPostFindRoomRes = pageOf(PostFindRoom, orEmpty)
export const AllPostRoommateRes = pageOf(PostRoommate, orEmpty)
