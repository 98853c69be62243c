/*
 * Shows the services chosen in a `ServiceOffer`, and lets its host add, reprice or remove them
 * unless the form is read-only. The tiles give back positions in `services.chosen`, which is how
 * `fixPrice` and `remove` find the service.
 */
import { observer } from 'mobx-react-lite'
import { MdAdd } from 'react-icons/md'
import { IconButton } from '~/kit/button/icon_button'
import { Section } from '~/kit/scaffold/section'
import { useReadOnly } from '~/kit/text_field/form_key'
import type { ServiceOffer } from './service_offer'
import { ServiceTiles } from './service_tiles'

/** What a form charges for: chosen from the host's catalogue, each at a price of its own. */
export const RecordServices = observer(({ services }: { services: ServiceOffer<any> }) => {
  const isReadOnly = useReadOnly()
  // Without the two handlers the tiles draw no buttons.
  if (isReadOnly)
    return (
      <Section title="Phí dịch vụ" picture="assets/icon_host/phi-dich-vu.png">
        <ServiceTiles services={services.chosen} />
      </Section>
    )
  // The add button waits for the catalogue, which the picker would otherwise lack; after a failed
  // load it stays away until a retry succeeds.
  return (
    <Section
      title="Phí dịch vụ"
      picture="assets/icon_host/phi-dich-vu.png"
      at="services"
      action={!services.isLoading && <IconButton icon={<MdAdd />} label="Chọn dịch vụ" onPressed={() => services.openPicker()} />}
    >
      <ServiceTiles services={services.chosen} onFixPrice={at => services.fixPrice(at)} onRemove={at => services.remove(at)} />
    </Section>
  )
})
