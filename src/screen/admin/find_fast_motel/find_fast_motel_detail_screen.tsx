/*
 * Shows one request for a room in full, with buttons to call, to chat and to finish it. The record
 * is loaded by id, and the buttons are worked out from what was loaded. Marking as helped and
 * deleting both end in closing the page with 'gone', which tells the opener that the request has
 * left its place.
 */
import { observer } from 'mobx-react-lite'
import { Amenities } from '~/components/post_detail/amenities'
import { consultStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { loadedRecord } from '~/kit/record_page/remote_record'
import { LabelValue } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import type { FindFastMotel } from '~/model/find_fast_motel'
import { ChatListLockScreen } from '~/screen/screens'
import { Call } from '~/utils/call'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { consulting, removing } from './consulting'

/** All that someone wishes for who wants help to find a room soon. */
export default observer(({ id }: { id: number } & Gives<'gone'>) => {
  // Runs with the route at hand, since the actions need it to close this page. The record and both
  // actions are made together, so they belong to the same visit.
  const { request, consult, remove } = useController(route => {
    const request = loadedRecord(() => AdminManageRepository.getFindFastMotel({ id }))
    // Shared by both actions: a request that was marked or deleted no longer belongs where it was
    // opened from.
    const close = () => route.close('gone')
    return { request, consult: consulting(close), remove: removing(close) }
  })
  // The status decides the last button: a consulted request can be deleted, any other can be
  // marked as consulted, so a new one takes both steps in turn. A request without a user yields a
  // falsy entry in place of the chat button.
  const buttons = ({ phoneNumber, user, status }: FindFastMotel) => [
    { text: 'Gọi', press: () => Call.call(phoneNumber ?? ''), leads: true },
    user && { text: 'Chat', press: () => Navigator.push(ChatListLockScreen, { toUser: user }) },
    status === consultStatus.consulted
      ? { text: 'Xoá', color: 'var(--danger)', press: () => remove.run({ id }), leads: true }
      : { text: 'Đã tư vấn', color: 'var(--done)', press: () => consult.run({ id }), leads: true },
  ]
  // A missing part of the address becomes an empty text, so "A", null, "C" reads as A and C with
  // two spaces between. A capacity of 0 is still shown as 0, as ?? steps in for null and undefined
  // alone; an empty note leaves its row out.
  return (
    <RecordPage title="Tìm phòng nhanh" record={request} buttons={buttons}>
      {request => (
        <>
          <Section>
            <LabelValue label="Họ và tên" value={<b>{request.name}</b>} />
            <LabelValue label="Số điện thoại" value={request.phoneNumber} />
            <LabelValue
              label="Địa chỉ nơi cần tìm"
              value={[request.wardsName, request.districtName, request.provinceName].map(name => name ?? '').join(' ')}
            />
            <LabelValue
              label="Mức giá phòng cần tìm"
              value={request.price === null ? 'Chưa có thông tin' : LumoStringUtils.convertToUnit(request.price)}
            />
            <LabelValue label="Số lượng người ở" value={request.capacity ?? 'Chưa có thông tin'} />
            {request.note && <LabelValue label="Ghi chú" value={request.note} />}
          </Section>
          <Amenities of={request} />
        </>
      )}
    </RecordPage>
  )
})
