import { WalletRepository } from '~/data/repository/wallet_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { RecordForm } from '~/kit/form/record_form'
import type { Gives, Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { Section } from '~/kit/scaffold/section'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'
import type { BankDataInfo } from '~/model/bank_data_info'
import { BankInfo } from '~/model/bank_info'

interface AddBankProps {
  /** The account to change; a new one without it. */
  bankId?: number
  /** Of a new account; it can't be changed later. */
  bank?: BankDataInfo
}

class AddBankController {
  readonly account: RemoteRecord<BankInfo>
  readonly save: RecordAction<[], any>
  readonly deleteBank: RecordAction<[], any>

  constructor(route: Route, { bankId, bank }: AddBankProps) {
    this.account = new RemoteRecord(() => WalletRepository.getBankDetail({ id: bankId! }))
    if (bankId === undefined) this.account.value = BankInfo({ bankCode: bank?.bankCode, dataBank: bank })
    else this.account.load()
    const isWhole = () => !!this.account.value?.bankAccountHolderName && !!this.account.value.bankAccountNumber
    this.save = new RecordAction({
      checks: () => [!isWhole() && 'Vui lòng nhập đầy đủ thông tin'],
      send: (): Promise<unknown> => {
        const account = this.account.value!
        const record = {
          ...account,
          bankAccountHolderName: account.bankAccountHolderName!.toUpperCase(),
          bankAccountNumber: account.bankAccountNumber!.replace(/\s/g, ''), // as banks write it
        }
        return bankId === undefined
          ? WalletRepository.createBankUser({ record })
          : WalletRepository.editBankUser({ id: bankId, record })
      },
      done: bankId === undefined ? 'Thêm thành công' : 'Chỉnh sửa thành công',
      after: () => route.close(true),
    })
    this.deleteBank = new RecordAction({
      ask: 'Bạn có chắc muốn xóa tài khoản ngân hàng không?',
      send: () => WalletRepository.deleteBankUser({ id: bankId! }),
      done: 'Xóa thành công',
      after: () => route.close(),
    })
  }
}

/** An account that the user's money can go to. Gives true once it is saved. */
export default function AddBankScreen(props: AddBankProps & Gives<true>) {
  const { account, save, deleteBank } = useController(route => new AddBankController(route, props))
  const isNew = props.bankId === undefined
  return (
    <RecordForm
      title="Quản lý tài khoản nhận tiền"
      actions={!isNew && <DeleteButton onPressed={deleteBank.run} />}
      record={account}
      buttons={[{ text: isNew ? 'Tiếp tục' : 'Chỉnh sửa', press: save }]}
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
