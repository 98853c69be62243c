/*
 * Lists people who look for a room, with tabs for whether they have been helped. Each card shows
 * the wishes at a glance and carries the same two actions as the details page, here without a step
 * of their own afterwards.
 */
import { MdAttachMoney, MdNotes, MdPeople, MdPerson, MdPhone, MdPlace } from 'react-icons/md'
import { fullAddress } from '~/components/post_item/post_text'
import { RequestActions } from '~/components/request/request_actions'
import { consultStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { BrandSigns, IconLine } from '~/kit/scaffold/card_parts'
import type { FindFastMotel } from '~/model/find_fast_motel'
import { FindFastMotelDetailScreen } from '~/screen/screens'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { consulting, removing } from './consulting'

/** Who wants help to find a room soon. */
export default function FindFastMotelScreen() {
  // Whether a card counts as done follows from the tab its rows belong to, not from the request's
  // status. This relies on the consulted tab standing second in consultStatus, at index 1.
  return (
    <StatusTabList
      title="Khách tìm phòng"
      load={AdminManageRepository.getAllFindFastMotel}
      tabs={consultStatus.tabs()}
      search="Tìm kiếm phòng trọ"
      card={(request, { rowsTab }) => <Request request={request} isConsulted={rowsTab === 1} />}
      open={({ id }) => Navigator.push(FindFastMotelDetailScreen, { id: id! })}
    />
  )
}

/**
 * Made once for all cards: neither action keeps a request, as each run is given its own.
 */
const consult = consulting()
const remove = removing()

const Request = ({ request, isConsulted }: { request: FindFastMotel; isConsulted: boolean }) => {
  const { name, phoneNumber, note, price, capacity } = request
  // The double negation matters: React would print a bare 0, so a price or capacity of 0 has to
  // become false to leave its line out. A null note shows "...", but an empty one stays empty.
  return (
    <BrandSigns>
      <IconLine icon={<MdPerson />} leads>
        {name}
      </IconLine>
      <IconLine icon={<MdPhone />}>{phoneNumber}</IconLine>
      <IconLine icon={<MdPlace />}>{fullAddress(request)}</IconLine>
      <IconLine icon={<MdNotes />} lines="none">
        {note ?? '...'}
      </IconLine>
      {!!price && <IconLine icon={<MdAttachMoney />}>{LumoStringUtils.convertToMoney(price)} đ</IconLine>}
      {!!capacity && <IconLine icon={<MdPeople />}>{capacity} người</IconLine>}
      <RequestActions request={request} isDone={isConsulted} label="Đã tư vấn" finish={consult} remove={remove} />
    </BrandSigns>
  )
}
