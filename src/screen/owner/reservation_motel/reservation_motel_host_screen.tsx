/*
 * Lists those who asked to see a room, in tabs by whether they have been consulted, with a search.
 */
import { consulting, ReservationCard } from '~/components/reservation/reservation_card'
import { consultStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'

/**
 * Made once for the module, so all cards share it.
 */
const consult = consulting('Đã tư vấn ')

/** Who wants to see a room of this host. */
export default function ReservationMotelHostScreen() {
  // The card learns its state from the tab its rows belong to: `rowsTab` 1, the second, means
  // consulted.
  return (
    <StatusTabList
      title="Khách tìm phòng"
      load={ManageRepository.getReservationMotelHost}
      tabs={consultStatus.tabs()}
      search="Tìm kiếm "
      card={(reservation, { rowsTab }) => (
        <ReservationCard reservation={reservation} isConsulted={rowsTab === 1} consult={consult} />
      )}
    />
  )
}
