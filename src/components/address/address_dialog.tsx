/*
 * Shows the places of one level of the country, narrows them by a search box and closes its route
 * with the one that was tapped. The ids in the props settle the level; the places are then loaded
 * once, and again on "Thử lại". Typing only filters what has been loaded and sends no request.
 */
import { useEffect, useState } from 'react'
import { MdSearch } from 'react-icons/md'
import { AddressRepository } from '~/data/repository/address_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { TextButton } from '~/kit/button/lumo_button'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import { LumoLoadingFullScreen } from '~/kit/loading/loading_full_screen'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { Row } from '~/kit/scaffold/row'
import { LocationAddress } from '~/model/location_address'
import { isFound } from '~/utils/plain_text'
import styles from './address_dialog.module.css'

interface AddressDialogProps {
  /** Whose districts, or whose wards, are offered; the provinces without either. */
  idProvince?: number | null
  idDistrict?: number | null
  /** An address needs a place: no "Tất cả". */
  hideAll?: boolean
}

/**
 * The province is looked at first, so a caller that wants wards passes the district alone: `{
 * idDistrict: 2 }` loads the wards of 2, while both ids together would load districts.
 */
const level = ({ idProvince, idDistrict }: AddressDialogProps) =>
  idProvince != null
    ? { title: 'Quận/Huyện', load: () => AddressRepository.getDistrict({ province: idProvince }) }
    : idDistrict != null
      ? { title: 'Phường/Xã', load: () => AddressRepository.getWard({ district: idDistrict }) }
      : { title: 'Tỉnh/Thành phố', load: () => AddressRepository.getProvince() }

/** Gives the chosen place. "Tất cả" is one without an id. */
export default function AddressDialog(props: AddressDialogProps & Gives<LocationAddress>) {
  const route = useRoute()
  // Worked out on the first render only: an open dialog does not follow later changes of its
  // props.
  const [{ title, load }] = useState(() => level(props))
  // `undefined` while loading, `'failed'` after an error, otherwise the list, which may be empty.
  const [places, setPlaces] = useState<LocationAddress[] | 'failed'>()
  const [search, setSearch] = useState('')

  // Returns nothing on purpose: as an effect, a returned promise would be taken for its cleanup.
  const ask = () => {
    // Brings the loading view back when a failed request is tried again.
    setPlaces(undefined)
    route.life.within(load()).then(
      ({ data }) => setPlaces(data ?? []),
      error => {
        // Set apart from an empty list, so that a retry button appears; "Tất cả" stays usable
        // beside it unless `hideAll` is set.
        setPlaces('failed')
        LumoAlert.showError(error.message)
      },
    )
  }
  useEffect(ask, [])

  return (
    <DialogFrame title={title} centred>
      {/* Takes the focus at first: the search box would bring the keyboard over the places. */}
      <div
        className={styles.body}
        tabIndex={-1}
        ref={body => {
          // In braces, so that the callback returns nothing to React. React passes null when the
          // element goes.
          route.focused = body
        }}
      >
        <label className={styles.search}>
          <MdSearch />
          <input
            value={search}
            aria-label={`Tìm ${title}`}
            autoComplete="off"
            enterKeyHint="search"
            onChange={event => setSearch(event.target.value)}
            onKeyDown={event => event.key === 'Enter' && event.currentTarget.blur()}
          />
        </label>
        <div className={styles.list}>
          {!places ? (
            <LumoLoadingFullScreen />
          ) : (
            <>
              {!props.hideAll && (
                <Row
                  title={<span className={styles.all}>Tất cả</span>}
                  end={null}
                  onPressed={() => route.close(LocationAddress({ name: 'Tất cả' }))}
                />
              )}
              {places === 'failed' ? (
                <TextButton text="Thử lại" onPressed={ask} />
              ) : (
                places
                  .filter(place => isFound(search, place.name))
                  .map(place => <Row key={place.id} title={place.name} end={null} onPressed={() => route.close(place)} />)
              )}
            </>
          )}
        </div>
      </div>
    </DialogFrame>
  )
}
