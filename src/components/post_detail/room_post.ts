import { isTower, range } from '~/components/post_item/post_text'
import type { MotelPost } from '~/model/motel_post'
import { MotelRoom } from '~/model/motel_room'
import type { PostRoommate } from '~/model/post_roommate'
import type { Service } from '~/model/service'
import { LumoStringUtils } from '~/utils/lumo_string_utils'

const money = LumoStringUtils.convertToMoney

/** What a post tells of a room, in the form in which a building's post holds its rooms. */
export const roomOf = (post: MotelPost | PostRoommate) => MotelRoom({ ...post, id: post.motelId, videoLink: post.linkVideo })

/** Of the room on show; before one of a building is chosen, the least and the most that they cost. */
export const monthlyPrice = (post: MotelPost | PostRoommate, room: MotelRoom | null) =>
  'towerId' in post && isTower(post) && !room
    ? `${range(post, 'money').map(money).join(' - ')}VNĐ/Tháng`
    : `${money(room?.money ?? 0)} VNĐ/Tháng`

export const chargeOf = ({ serviceCharge, serviceUnit }: Pick<Service, 'serviceCharge' | 'serviceUnit'>) =>
  `${money(serviceCharge ?? 0)}đ/${serviceUnit === 'Người hoặc số lượng' ? 'Người' : (serviceUnit ?? '')}`

/** Visitors see enough of a number to believe that there is one. */
export const phoneFor = (isKnown: boolean, number: string | null) =>
  isKnown ? (number ?? '') : `${(number ?? '').slice(0, 7)}***`
