/*
 * Shows the service and furniture parts together on sample data. `RecordServices`, by way of
 * `offer`, and `RecordFurniture` work on one draft room, while `ServiceTiles` gets the sample list
 * directly. The last row opens the dialog for an extra fee and shows its answer.
 */
import { useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { draftOf } from '~/kit/form/draft'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { Furniture } from '~/model/furniture'
import { MotelRoom } from '~/model/motel_room'
import { Service } from '~/model/service'
import { DialogAddService } from './dialog_add_service'
import { RecordFurniture } from './record_furniture'
import { RecordServices } from './record_services'
import { ServiceOffer } from './service_offer'
import { ServiceTiles } from './service_tiles'

/**
 * Turns short rows into services: 'dien' becomes `assets/icon_images/dien.png`, while a null icon
 * stays null, to show a service without one.
 */
const services = [
  ['Điện', 'dien', 3500, 'Kwh'],
  ['Bảo vệ và trông xe ban đêm của toà nhà', 'bao-ve', 1_250_000, 'Người hoặc số lượng'],
  ['Nước', 'nuoc', 28_000, 'm3'],
  ['Internet', null, 100_000, 'Phòng'],
].map(([serviceName, icon, serviceCharge, serviceUnit]) =>
  Service({ serviceName, serviceIcon: icon && `assets/icon_images/${icon}.png`, serviceCharge, serviceUnit } as Service),
)
const press = () => LumoAlert.showSuccess('Thành công')

export default function Gallery() {
  // Made in the initializer so that redrawing keeps the same draft and the edits in it.
  const [room] = useState(() =>
    draftOf(MotelRoom({ moServicesReq: services, furniture: [Furniture({ name: 'Ghế nhựa', quantity: 4 })] })),
  )
  // Takes the room through a function and the name of the list to work on, so `room` has to be
  // declared first.
  const [offer] = useState(() => new ServiceOffer(() => room, 'moServicesReq'))
  return (
    <>
      <RecordServices services={offer} />
      <RecordFurniture of={room} at="furniture" />
      <Section title="ServiceTiles">
        <ServiceTiles services={services} onPressed={press} />
      </Section>
      <Section flush>
        <Row
          title="showDialogServiceInput"
          onPressed={async () => LumoAlert.showSuccess(`${JSON.stringify(await DialogAddService.showDialogServiceInput())}`)}
        />
      </Section>
    </>
  )
}
