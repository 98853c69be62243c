/*
 * Lists the host's renters in two tabs, with and without a contract, searchable and narrowed by
 * the dates chosen in the bar. The dates' button and query come from the same hook, so a choice
 * made with one reaches the request through the other.
 */
import { useRentalDates } from '~/components/renter/rental_dates'
import { RenterCard } from '~/components/renter/renter_card'
import { ManageRepository } from '~/data/repository/manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddRenterPotentialScreen, RenterDetailScreen } from '~/screen/screens'

/** Everyone who rents from the host, or is about to. */
export default function RenterScreen({ isAddRenter }: { isAddRenter?: boolean }) {
  const dates = useRentalDates()
  return (
    <StatusTabList
      title="Quản lý người thuê"
      actions={dates.button}
      load={ManageRepository.getAllRenter}
      query={dates.query}
      tabs={[
        { label: 'Khách đã làm hợp đồng', tone: 'done', send: { renterStatus: 2 } },
        { label: 'Khách chưa làm hợp đồng', tone: 'danger', send: { renterStatus: 0 } },
      ]}
      searchInBar
      empty="Không có người thuê"
      card={renter => <RenterCard renter={renter} />}
      open={({ id }) => Navigator.push(RenterDetailScreen, { id: id! })}
      add={async list => {
        // Tabs count from 0, so 1 is the tab of renters without a contract, where somebody just
        // added belongs. Leaving the form without adding keeps the current tab.
        if (await Navigator.push(AddRenterPotentialScreen)) list.showTab(1)
      }}
      isNext={isAddRenter}
    />
  )
}
