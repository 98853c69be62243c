/*
 * Edits one bank account of the user, or creates one, on the same form. The id decides throughout:
 * with it the record is loaded, sent as an edit and can be deleted; without it a blank record
 * starts from the given bank and is sent as new. The editor ties loading, checks, tidying and
 * sending together, and RecordForm draws its record.
 */
import { action } from 'mobx'
import { WalletRepository } from '~/data/repository/wallet_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import type { Gives } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { Section } from '~/kit/scaffold/section'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'
import type { BankDataInfo } from '~/model/bank_data_info'
import { BankInfo } from '~/model/bank_info'

interface AddBankProps {
  /** The account to change; a new one without it. */
  id?: number
  /** Of a new account; it can't be changed later. */
  bank?: BankDataInfo
}

/** As banks write it. */
const spell = action((account: BankInfo) => {
  // Both fields must be filled by now, since null would throw here; the form's checks refuse empty
  // ones. 'le an' becomes 'LE AN'.
  account.bankAccountHolderName = account.bankAccountHolderName!.toUpperCase()
  // Spaces are dropped wherever they stand, so '1903 66' becomes '190366'.
  account.bankAccountNumber = account.bankAccountNumber!.replace(/\s/g, '')
})

/** An account that the user's money can go to. Gives true once it is saved. */
export default function AddBankScreen({ id, bank }: AddBankProps & Gives<true>) {
  // The key holds both the id and the bank code, which keeps the forms of two accounts, or of new
  // accounts at two banks, apart.
  const { record, save, remove } = useController(route => ({
    ...editor(route, {
      key: `BANK_FORM ${id} ${bank?.bankCode}`,
      from: id ? () => WalletRepository.getBankDetail({ id }) : BankInfo({ bankCode: bank?.bankCode, dataBank: bank }),
      // A filled field yields false instead of a message. The number comes first, as it does on
      // the form, and the second item of each pair names the field at fault.
      checks: ({ bankAccountHolderName: name, bankAccountNumber: number }) => [
        !number && ['Vui lòng nhập đầy đủ thông tin', 'bankAccountNumber'],
        !name && ['Vui lòng nhập đầy đủ thông tin', 'bankAccountHolderName'],
      ],
      prepare: spell,
      send: (record): Promise<unknown> =>
        id ? WalletRepository.editBankUser({ id, record }) : WalletRepository.createBankUser({ record }),
      done: id ? 'Chỉnh sửa thành công' : 'Thêm thành công',
    }),
    remove: new RecordAction({
      askToDelete: 'Bạn có chắc muốn xóa tài khoản ngân hàng không?',
      // The id is certain here, because the delete button is drawn just for an existing account.
      send: () => WalletRepository.deleteBankUser({ id: id! }),
      done: 'Xóa thành công',
      after: () => route.close(),
    }),
  }))
  return (
    <RecordForm
      title="Quản lý tài khoản nhận tiền"
      actions={id && <DeleteButton onPressed={remove.run} />}
      record={record}
      buttons={[{ text: id ? 'Chỉnh sửa' : 'Tiếp tục', press: save }]}
    >
      {account => (
        <Section flush>
          <LumoTextField labelText="Ngân hàng" readOnly value={account.dataBank?.bankFullName} />
          <LumoTextField
            labelText="Số tài khoản"
            hintText="Số tài khoản"
            isRequired
            textInputType="text"
            of={account}
            at="bankAccountNumber"
          />
          <LumoTextField
            labelText="Chủ tài khoản"
            hintText="Chủ tài khoản"
            isRequired
            textInputType="text"
            of={account}
            at="bankAccountHolderName"
          />
        </Section>
      )}
    </RecordForm>
  )
}
