/*
 * Shows one contract as a form and lets its status decide which buttons stand below it and whether
 * its fields can be changed. The record and the work on it belong to AddContractController; the
 * screen reads the contract from there, and buttons and taps call back into it. RecordForm hands
 * the contract to the function inside it, which shares it out to the sections for people, place,
 * term, money, services, furniture, photos and note. A new contract and a stored one go through
 * the same form and differ only in their buttons and in the delete button at the top.
 */
import { observer } from 'mobx-react-lite'
import { MdAdd, MdClose } from 'react-icons/md'
import { ContractMoney, ContractNote, ContractPhotos, ContractServices } from '~/components/contract/contract_parts'
import { ContractTerm } from '~/components/contract/contract_term'
import { representativeOf } from '~/components/contract/representative'
import { IdentityPhotos } from '~/components/renter/identity_photos'
import { RecordFurniture } from '~/components/service/record_furniture'
import { contractStatus } from '~/const/status'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { IconButton } from '~/kit/button/icon_button'
import { RecordForm } from '~/kit/form/record_form'
import { ImageRow } from '~/kit/image/image_row'
import type { Gives } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import type { ActionButtonList } from '~/kit/record_action/action_buttons'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { useReadOnly } from '~/kit/text_field/form_key'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import type { Contract } from '~/model/contract'
import { Call } from '~/utils/call'
import { AddContractController } from './add_contract_controller'
import type { ContractStart } from './contract_of_place'

interface AddContractScreenProps extends ContractStart {
  /**
   * Undefined means a new contract: it gets one button that adds it and no delete button.
   */
  contractId?: number
  /** From a list an ended contract is only looked at; who is told that it has run out may renew it. */
  ignoring?: boolean
}

/** A host's contract, new or made: what it says, and what its state allows. */
export default observer(function AddContractScreen(props: AddContractScreenProps & Gives<'create_success'>) {
  // Of the starting values only the room is needed here. If it came with a tower name, the
  // building is settled and its field is read-only, while the field for the room has no such lock
  // of its own.
  const { contractId, ignoring, motelRoomInput } = props
  // The whole props go along, so the controller also gets the room, renter or tower that the
  // contract is to start from.
  const controller = useController(route => new AddContractController(route, contractId, props))
  // These are handed on and called without the controller in front, so none of them may count on
  // being called as its method. The choosers further down are called through the controller
  // instead.
  const { contract, addContract, updateContract, changeStatus, confirmDeposit, deleteContract } = controller
  const isNew = contractId === undefined
  // Undefined as long as there is no contract, and then no rule below that asks for a certain
  // status applies.
  const status = contract.value?.status
  // Takes both: an ended contract opened without the flag stays editable, and the flag alone locks
  // nothing while the contract still runs.
  const isOver = ignoring && status === contractStatus.ended

  // The order of the tests matters. A new contract is settled before its status is asked for, and
  // the two states that forbid editing return early, so the list at the end can offer editing
  // without a further check.
  const buttons = (contract: Contract): ActionButtonList => {
    if (isNew) return [{ text: 'Đồng ý', press: addContract }]
    // An empty list, not a disabled button: the form is read-only in this case too, so there is
    // nothing to save.
    if (isOver) return []
    // Confirming is the only thing offered here. Editing would make no sense, as the form is
    // read-only in this state.
    if (status === contractStatus.depositPaid)
      return [{ text: 'Xác nhận đã thanh toán', press: confirmDeposit, color: 'var(--done)' }]
    // Editing is offered in each state that gets this far, and an entry whose status does not
    // match is false. So an unsigned contract has editing and the reminder, one in force has
    // editing and the termination, and an ended one opened without the flag has editing alone.
    return [
      { text: 'Chỉnh sửa', press: updateContract },
      status === contractStatus.unsigned && { text: 'Nhắc thanh toán', press: () => remind(contract), isFree: true },
      status === contractStatus.inForce && {
        text: 'Chấm dứt hợp đồng',
        press: changeStatus,
        color: 'var(--danger)',
        isFree: true,
      },
    ]
  }
  // The name of the building falls back to the one the room carries when the contract has no tower
  // of its own. The photos of the payment appear only once the contract has a status, with a line
  // of text in their place if there are none.
  return (
    <RecordForm
      title="Hợp đồng"
      actions={!isNew && <DeleteButton onPressed={deleteContract.run} />}
      record={contract}
      missing="Hợp đồng không tồn tại"
      // While a paid deposit waits to be confirmed, nothing can be saved.
      isReadOnly={status === contractStatus.depositPaid || isOver}
      buttons={buttons}
    >
      {contract => (
        <>
          <People contract={contract} controller={controller} />
          <Section flush>
            <LumoTextFieldNoBorder
              labelText="Tên toà nhà"
              isRequired
              hintText="chọn toà nhà"
              value={contract.tower?.towerName ?? contract.motel?.towerName}
              readOnly={!!motelRoomInput?.towerName}
              onTap={() => controller.chooseTower()}
            />
            <LumoTextFieldNoBorder
              labelText="Số/tên phòng"
              isRequired
              hintText="chọn phòng"
              at="motelId"
              value={contract.motel?.motelName}
              onTap={() => controller.chooseRoom()}
            />
            <ContractTerm contract={contract} />
          </Section>
          <ContractMoney contract={contract} />
          <ContractServices contract={contract} />
          <RecordFurniture
            title="Nội thất"
            picture="assets/icon_contract/noi-that.png"
            askRemoval="Bạn có đồng ý xoá nội thất này chứ ?"
            of={contract}
            at="furniture"
          />
          <ContractPhotos contract={contract} />
          {!!contract.status && (
            <Section title="Ảnh thanh toán">
              {contract.imagesDeposit?.length ? <ImageRow images={contract.imagesDeposit} /> : 'Không có ảnh'}
            </Section>
          )}
          <ContractNote contract={contract} />
        </>
      )}
    </RecordForm>
  )
})

/**
 * Without a representative, or with one who has no number, an empty string is passed on.
 */
const remind = (contract: Contract) => Call.call(representativeOf(contract)?.phoneNumber ?? '')

/**
 * Drawn inside the form, so it can ask useReadOnly and need not repeat the tests on the status.
 * When read-only, the buttons to add and remove renters are gone and the rows no longer open.
 */
const People = observer(({ contract, controller }: { contract: Contract; controller: AddContractController }) => {
  const isReadOnly = useReadOnly()
  // The list below leaves this renter out by identity, not by id or name, so it has to be the very
  // object that stands in listRenter; a copy would appear twice on the screen. If there is no
  // representative, all renters are listed.
  const representative = representativeOf(contract)
  return (
    <>
      <Section flush title="Thông tin" picture="assets/icon_contract/thong-tin.png">
        {contract.id && <LumoTextFieldNoBorder labelText="Chủ nhà" value={contract.host?.name} readOnly />}
        <LumoTextFieldNoBorder
          labelText={isReadOnly ? 'Đại diện bên thuê' : 'Chọn đại diện bên thuê'}
          isRequired={!isReadOnly}
          hintText="Thêm đại diện bên thuê"
          at="listRenter"
          value={representative?.name}
          onTap={() => controller.chooseRepresentative()}
        />
        <LumoTextFieldNoBorder
          labelText="Số chứng minh nhân dân"
          hintText="Nhập số CMND/CCCD"
          textInputType="digits"
          of={contract}
          at="cmndNumber"
        />
        <IdentityPhotos of={contract} card="CMND" />
      </Section>
      <Section
        flush
        title="Người thuê"
        picture="assets/icon_contract/nguoi-thue.png"
        action={!isReadOnly && <IconButton icon={<MdAdd />} label="Thêm người thuê" onPressed={() => controller.editRenter()} />}
      >
        {contract.listRenter
          ?.filter(renter => renter !== representative)
          .map((renter, at) => (
            <Row
              // biome-ignore lint/suspicious/noArrayIndexKey: those who were added here have no id yet
              key={at}
              title={renter.name || 'Chưa đặt tên'}
              onPressed={isReadOnly ? undefined : () => controller.editRenter(renter)}
              action={
                !isReadOnly && (
                  <IconButton
                    icon={<MdClose />}
                    label={`Xoá ${renter.name ?? ''}`}
                    tone="danger"
                    onPressed={() => controller.removeRenter(renter)}
                  />
                )
              }
            />
          ))}
      </Section>
    </>
  )
})
