/*
 * Lists renters in two tabs, with and without a contract, told apart by the `isRented` value each
 * tab sends. The rental dates and the account filter each add a toolbar button and their part of
 * the query. Tapping a renter opens the detail page, and adding goes through the same form that
 * leads use.
 */
import { useState } from 'react'
import { useAccountFilter } from '~/components/account_filter/account_filter'
import { useRentalDates } from '~/components/renter/rental_dates'
import { RenterCard } from '~/components/renter/renter_card'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddRenterPotentialScreen, RenterDetailScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/** The renters of every host. */
export default function RenterManageAdminScreen() {
  const dates = useRentalDates()
  // A copy, so that the name 'Admin' does not touch the session's user. The state keeps the first
  // copy, and the filter gets the same object on each render.
  const [own] = useState({ ...DataAppController.user, name: 'Admin' })
  const filter = useAccountFilter(own, { own })
  return (
    <StatusTabList
      title="Quản lý người thuê"
      actions={
        <>
          {dates.button}
          {filter.button}
        </>
      }
      load={AdminManageRepository.getAllAdminRenter}
      query={{ ...dates.query, userId: filter.userId }}
      tabs={[
        { label: 'Khách đã làm hợp đồng', tone: 'done', send: { isRented: true } },
        { label: 'Khách chưa làm hợp đồng', tone: 'danger', send: { isRented: false } },
      ]}
      searchInBar
      empty="Không có người thuê"
      card={renter => <RenterCard renter={renter} hasTower />}
      open={({ id }) => Navigator.push(RenterDetailScreen, { id: id! })}
      add={async list => {
        // The form closes with true once a renter has been added, and only then does the list
        // change its tab. Leaving the form without adding anyone keeps the current one.
        if (await Navigator.push(AddRenterPotentialScreen)) list.showTab(1)
      }}
    />
  )
}
