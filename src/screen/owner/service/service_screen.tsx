/*
 * Lists the host's services as tiles and opens the same form to add or change one. The list is a
 * loaded record: pulling to refresh loads it again, and each visit to the form is wrapped in
 * refreshAfter so that the tiles can follow what was done there. An empty list renders no section
 * at all.
 */
import { MdAdd } from 'react-icons/md'
import { ServiceTiles } from '~/components/service/service_tiles'
import { ManageRepository } from '~/data/repository/manage_repository'
import { Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordBody } from '~/kit/record_page/record_body'
import { loadedRecord } from '~/kit/record_page/remote_record'
import { FloatingButton, Scaffold } from '~/kit/scaffold/scaffold'
import { Section } from '~/kit/scaffold/section'
import type { Service } from '~/model/service'
import { AddServiceScreen } from '../screens'

/** Everything that a host charges for, with the prices that his new rooms and buildings begin with. */
export default function ServiceScreen() {
  // The repository method is passed itself, not called, so the record can run it again on every
  // load.
  const services = useController(() => loadedRecord(ManageRepository.getAllService))
  // Without an argument this opens an empty form. The floating button therefore calls it through
  // an arrow function: handed over directly, a press event could arrive as serviceInput.
  const edit = (serviceInput?: Service) => services.refreshAfter(Navigator.push(AddServiceScreen, { serviceInput }))
  return (
    <Scaffold
      title="Dịch vụ"
      onRefresh={() => services.load()}
      floating={<FloatingButton label="Thêm" icon={<MdAdd />} onPressed={() => edit()} />}
    >
      <RecordBody record={services}>
        {services =>
          services.length > 0 && (
            <Section>
              <ServiceTiles services={services} onPressed={edit} />
            </Section>
          )
        }
      </RecordBody>
    </Scaffold>
  )
}
