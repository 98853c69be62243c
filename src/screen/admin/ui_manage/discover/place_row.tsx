import { runInAction } from 'mobx'
import { useState } from 'react'
import { showDialogAddressChoose } from '~/components/address/choose_address'
import { useController } from '~/kit/navigator/navigator_view'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'

interface PlaceRowProps<K extends string> {
  of: { [N in K]: number | null }
  at: K
  /** Whose districts are offered; without it, the provinces are. */
  idProvince?: number | null
}

/** The province or district that a new record is about. Only its id is sent. */
export function PlaceRow<K extends string>({ of, at, idProvince }: PlaceRowProps<K>) {
  const [name, setName] = useState<string>()
  // Kept from before the app ended, it would be sent without being seen.
  useController(() => runInAction(() => (of[at] = null as (typeof of)[K])))
  const choose = async () => {
    const place = await showDialogAddressChoose({ hideAll: true, idProvince })
    if (place?.id == null) return
    runInAction(() => {
      of[at] = place.id as (typeof of)[K]
    })
    setName(place.name ?? '')
  }
  return (
    <Section title="Chọn địa điểm" flush at={at}>
      <Row title={name ?? 'chọn địa điểm'} onPressed={choose} />
    </Section>
  )
}
