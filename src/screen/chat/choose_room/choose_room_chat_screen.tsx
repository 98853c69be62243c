/*
 * Lets a host pick several active posts and gives them back to the screen that opened it. The
 * filter is kept here as state: the dialog gets the current one, returns a new one, and the query
 * built from it decides what the picker loads.
 */
import { useState } from 'react'
import { MdFilterAlt, MdOutlineFilterAlt } from 'react-icons/md'
import { PostOfRoom } from '~/components/post_item/managed_post'
import { postStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { dialog, type Gives, Navigator } from '~/kit/navigator/navigator'
import { Picker } from '~/kit/picker/picker'
import type { MotelPost } from '~/model/motel_post'
import type { RoomFilter } from './room_filter_dialog'

/**
 * The dynamic import keeps the dialog's code out of this module's own imports.
 */
const RoomFilterDialog = dialog(() => import('./room_filter_dialog'))

/** A host's active posts, of which some go into a conversation. */
export default function ChooseRoomChatScreen(_: Gives<MotelPost[]>) {
  const [filter, setFilter] = useState<RoomFilter>({})
  const { province, district, prices } = filter
  const choose = async () => {
    const chosen = await Navigator.push(RoomFilterDialog, { filter })
    // A dialog closed without a result leaves the filter as it was.
    if (chosen) setFilter(chosen)
  }
  // Prices are sent as text with one decimal, so 2 becomes '2.0'; without a chosen range both stay
  // undefined.
  return (
    <Picker
      title="Bài đăng"
      load={ManageRepository.getAllPostManagement}
      query={{
        status: postStatus.active,
        province: province?.id,
        district: district?.id,
        moneyFrom: prices?.[0].toFixed(1),
        moneyTo: prices?.[1].toFixed(1),
      }}
      searchInBar
      actions={
        <AppBarButton label="Lọc" icon={province || prices ? <MdFilterAlt /> : <MdOutlineFilterAlt />} onPressed={choose} />
      }
      isMany
      none="Chưa chọn bài đăng nào"
      button="SEND"
      empty="Không có bài đăng"
      card={post => <PostOfRoom post={post} />}
    />
  )
}
