/*
 * Makes up the sections of a contract: money, services, photos and note. Each takes the whole
 * contract and hands its fields the object and the key they stand for, so no section keeps a copy
 * of its own. Meter readings differ: they belong to a service inside the contract, so their fields
 * are bound to that service and carry its index in their name, as in "moServices 0". Only the
 * services section observes, because it reads the list and the unit of each service itself.
 */
import { observer } from 'mobx-react-lite'
import { RecordImages } from '~/components/image_picker/record_images'
import { ServiceTiles } from '~/components/service/service_tiles'
import { chargedBy } from '~/const/service'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import type { Contract } from '~/model/contract'

// What a contract says, in the words that host and renter both read.

export const ContractMoney = ({ contract }: { contract: Contract }) => (
  <Section flush title="Tiền phòng" picture="assets/icon_contract/tien-phong.png">
    <LumoTextFieldNoBorder
      labelText="Tiền phòng"
      isRequired
      hintText="Nhập tiền phòng 1 tháng"
      textInputType="money"
      empty="before"
      of={contract}
      at="money"
    />
    <LumoTextFieldNoBorder
      labelText="Tiền cọc"
      isRequired
      hintText="Nhập tiền đặt cọc khi khách thuê"
      textInputType="money"
      empty="before"
      of={contract}
      at="depositMoney"
    />
  </Section>
)

/** What is charged beside the rent, and where the meters stood when the renters moved in. */
export const ContractServices = observer(({ contract }: { contract: Contract }) => (
  <Section title="Phí dịch vụ" picture="assets/icon_contract/phi-dich-vu.png">
    <ServiceTiles services={contract.moServices} />
    {contract.moServices?.map(
      (service, at) =>
        service.typeUnit === chargedBy.meter && (
          <LumoTextFieldNoBorder
            // biome-ignore lint/suspicious/noArrayIndexKey: two meters may share their name
            key={at}
            labelText={`Chỉ số ${service.serviceName ?? ''} hiện tại`}
            isRequired
            hintText={`Nhập số ${service.serviceName ?? ''} hiện tại`}
            textInputType="number"
            of={service}
            at="oldQuantity"
            name={`moServices ${at}`}
          />
        ),
    )}
  </Section>
))

/**
 * Hands the contract on without reading from it, so it needs no observer of its own; whatever
 * shows the images has to follow their changes.
 */
export const ContractPhotos = ({ contract }: { contract: Contract }) => (
  <Section title="Ảnh hợp đồng">
    <RecordImages title="Ảnh hợp đồng" type="CONTRACT_FILES_FOLDER" of={contract} at="images" />
  </Section>
)

/**
 * Unlike the money and the meter readings, the note is not marked as required.
 */
export const ContractNote = ({ contract }: { contract: Contract }) => (
  <Section flush>
    <LumoTextFieldNoBorder labelText="Ghi chú" hintText="Nhập ghi chú" of={contract} at="note" />
  </Section>
)
