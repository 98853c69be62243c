/*
 * Tries out both ways of choosing a place: a filter that reports its ids after each step, and a
 * full address that arrives only when finished.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { AreaChoice } from './area_choice'
import { chooseAddress } from './choose_address'

export default observer(() => {
  // Made once and kept, since a new `AreaChoice` on each render would forget the choice.
  const [area] = useState(() => new AreaChoice())
  // Leaving the chooser gives `undefined`, and the earlier address then stays.
  const [address, setAddress] = useState<Awaited<ReturnType<typeof chooseAddress>>>()
  return (
    <Section flush>
      <Row title={area.label} onPressed={() => area.choose(() => LumoAlert.showSuccess(JSON.stringify(area.ids)))} />
      <Row
        title="chooseAddress"
        subtitle={
          address && `${address.addressDetail} - ${address.wardsName} - ${address.districtName} - ${address.provinceName}`
        }
        onPressed={async () => setAddress((await chooseAddress(address?.addressDetail)) ?? address)}
      />
    </Section>
  )
})
