/*
 * Lists requests to see a room under two status tabs, for all accounts or the one chosen in the
 * filter. The filter supplies the title, the button and the `userId` of the query. Every request
 * can be seen here, but the consulting action is handed only to cards whose user is the signed-in
 * administrator.
 */
import { useAccountFilter } from '~/components/account_filter/account_filter'
import { consulting, ReservationCard } from '~/components/reservation/reservation_card'
import { consultStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { BrandSigns } from '~/kit/scaffold/card_parts'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/**
 * Made once outside the component, so all cards share it across renders.
 */
const consult = consulting()

/** Who wants to see a room, of whichever host. Their own guests administrators handle here too. */
export default function ReservationMotelAdminScreen() {
  const { id } = DataAppController.user
  const filter = useAccountFilter({ id, name: 'Admin' })
  return (
    <StatusTabList
      title={filter.title('Khách tìm phòng')}
      actions={filter.button}
      load={AdminManageRepository.getReservationMotelAdmin}
      query={{ userId: filter.userId }}
      tabs={consultStatus.tabs()}
      search="Tìm kiếm phòng trọ"
      card={(reservation, { rowsTab }) => (
        <BrandSigns>
          <ReservationCard
            reservation={reservation}
            isConsulted={rowsTab === 1}
            consult={reservation.user?.id === id && consult}
          />
        </BrandSigns>
      )}
    />
  )
}
