/*
 * Shows the offered services in a picker that allows several, while the controller keeps the lists
 * and shares its Choice with the picker. Opening a row changes that service and the app bar button
 * adds one. Confirming closes the route with both lists, and so does adding a service.
 */
import { MdAdd } from 'react-icons/md'
import { ServiceIcon, ServicePrice } from '~/components/service/service_tiles'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import type { Gives } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { Picker } from '~/kit/picker/picker'
import { Row } from '~/kit/scaffold/row'
import type { Service } from '~/model/service'
import { ChooseServiceController } from './choose_service_controller'

export interface ChosenServices {
  chosen: Service[]
  /**
   * Carries what was added, changed or deleted here, even when the service concerned is not among
   * the chosen ones.
   */
  offered: Service[]
}
interface ChooseServiceProps {
  /**
   * Chosen at the start. These are matched to listService by serviceName, so they may be other
   * objects and have other prices.
   */
  listServiceChoose: readonly Service[]
  /** What there is to choose from; what is added or changed here comes back with the choice. */
  listService: readonly Service[]
}

/** The services that a place charges for, told apart by their names. */
export default function ChooseServiceScreen(props: ChooseServiceProps & Gives<ChosenServices>) {
  const services = useController(route => new ChooseServiceController(route, props.listServiceChoose, props.listService))
  return (
    <Picker
      title="Chọn dịch vụ"
      actions={<AppBarButton label="Thêm dịch vụ" icon={<MdAdd />} onPressed={() => services.add()} />}
      load={async () => ({ data: services.offered })}
      choice={services.choice}
      isMany
      onChosen={() => services.confirm()}
      card={service => (
        <Row
          icon={<ServiceIcon service={service} size={40} />}
          title={service.serviceName}
          subtitle={
            <span style={{ color: 'var(--brand-deep)' }}>
              <ServicePrice service={service} currency="" />
            </span>
          }
        />
      )}
      open={service => services.change(service)}
    />
  )
}
