/*
 * Shows a contract read-only to its renter, with buttons that follow its status. The controller
 * loads the record and RecordForm hands it to the sections once there is one to draw. Changes are
 * never typed into the contract itself: they are written in a dialog and sent to the host as a
 * message.
 */
import { ContractMoney, ContractNote, ContractPhotos, ContractServices } from '~/components/contract/contract_parts'
import { ContractTerm } from '~/components/contract/contract_term'
import { representativeOf } from '~/components/contract/representative'
import { RecordFurniture } from '~/components/service/record_furniture'
import { contractStatus } from '~/const/status'
import { RecordForm } from '~/kit/form/record_form'
import { Avatar } from '~/kit/image/avatar'
import { dialog, Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import type { Contract } from '~/model/contract'
import { UpdateContractController } from './update_contract_controller'

/**
 * Imported dynamically, since it is needed only when the renter presses the button for changes.
 */
const ChangeRequestDialog = dialog(() => import('./change_request_dialog'))

/** A contract as its renters see it: they can pay the deposit, and ask the host for all else. */
export default function UpdateContractScreen({ id }: { id: number }) {
  // The controller belongs to this page and not to the dialog, so a wish left unsent is still
  // there when the dialog is opened again.
  const controller = useController(() => new UpdateContractController(id))
  // The actions are passed on as objects, which keeps their checks, questions and messages with
  // them; pay is a plain method and is therefore called through the controller.
  const { contract, askForChange, askForExtension, wish } = controller
  // Payment is offered only while the contract is unsigned and extension only while it is in
  // force. The request for changes has no condition, so with another status it is the one button
  // left.
  return (
    <RecordForm
      title="Hợp đồng"
      record={contract}
      isReadOnly
      buttons={({ status }) => [
        status === contractStatus.unsigned && { text: 'Thanh toán', press: () => controller.pay() },
        status === contractStatus.inForce && { text: 'Yêu cầu gia hạn', press: askForExtension },
        { text: 'Yêu cầu chỉnh sửa', press: () => Navigator.push(ChangeRequestDialog, { wish, send: askForChange }) },
      ]}
    >
      {contract => (
        <>
          <Section flush title="Thông tin" picture="assets/icon_contract/thong-tin.png">
            <LumoTextFieldNoBorder labelText="Chủ nhà" value={contract.host?.name} />
            <LumoTextFieldNoBorder
              labelText="Đại diện bên thuê"
              value={representativeOf(contract)?.name ?? 'Chưa có thông tin'}
            />
            <LumoTextFieldNoBorder labelText="Phòng đã chọn" value={contract.motel?.motelName} />
            <ContractTerm contract={contract} />
          </Section>
          <ContractMoney contract={contract} />
          <ContractServices contract={contract} />
          <RecordFurniture title="Nội thất" picture="assets/icon_contract/noi-that.png" of={contract} at="furniture" />
          <Renters contract={contract} />
          <ContractPhotos contract={contract} />
          <ContractNote contract={contract} />
        </>
      )}
    </RecordForm>
  )
}

/**
 * Without a list of renters the section stays empty. A missing or empty name is replaced by a
 * fixed text, and the mark at the end appears only for the representative.
 */
const Renters = ({ contract }: { contract: Contract }) => (
  <Section flush title="Người thuê" picture="assets/icon_contract/nguoi-thue.png">
    {contract.listRenter?.map(({ id, name, isRepresent, imageUrl }) => (
      <Row
        key={id}
        icon={<Avatar src={imageUrl} />}
        title={name || 'Chưa đặt tên'}
        end={isRepresent && <b style={{ color: 'var(--brand-deep)' }}>Đại diện</b>}
      />
    ))}
  </Section>
)
