/*
 * Shows one bill to its host and offers what its status allows: editing, confirming the payment or
 * deleting. The controller loads the bill by id as soon as it is made. Confirming and deleting
 * both end by leaving the page, whereas editing opens the bill form above it and comes back to
 * this record.
 */
import { observer } from 'mobx-react-lite'
import { BillFacts } from '~/components/bill/bill_facts'
import { BillServices, hostWords } from '~/components/bill/bill_services'
import { billStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { ImageRow } from '~/kit/image/image_row'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RecordPage } from '~/kit/record_page/record_page'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import type { Bill } from '~/model/bill'
import { AddBillScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { LumoStringUtils } from '~/utils/lumo_string_utils'

class BillDetailsController {
  /**
   * The id is read when the request runs. The load starts in the constructor body, when the id has
   * been assigned.
   */
  readonly bill = new RemoteRecord(() => UserManageRepository.getOneBill({ id: this.id }))
  readonly confirmPayment = new RecordAction({
    isDecision: true,
    send: () => ManageRepository.billStatus({ id: this.id }),
    done: 'Đã thanh toán đơn',
    after: () => this.leave(),
  })
  readonly deleteBill = new RecordAction({
    askToDelete: 'Bạn có chắc chắn muốn xoá hoá đơn này chứ ?',
    send: () => ManageRepository.deleteBill({ id: this.id }),
    done: 'Đã xoá hoá đơn',
    after: () => this.leave(),
  })
  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    this.bill.load()
  }
  /**
   * An arrow property, since the page takes it off the controller and calls it without its object.
   * The promise of the pushed form goes to refreshAfter, which ties the refresh of this bill to
   * the end of editing. The form copies the bill, so typing there doesn't alter the one shown
   * here.
   */
  edit = (billInput: Bill) => this.bill.refreshAfter(Navigator.push(AddBillScreen, { billInput }))
  /**
   * Both decisions end here: the page closes, as its bill is settled or gone, and the badge is
   * asked for again.
   */
  private leave() {
    this.route.close()
    DataAppController.getBadge()
  }
}

/** One bill, for the host who wrote it: to be changed until it is paid, then to be confirmed. */
export default observer(function BillDetails({ id }: { id: number }) {
  const { bill, confirmPayment, deleteBill, edit } = useController(route => new BillDetailsController(route, id))
  // Undefined until the bill has loaded, so there is no delete button before that. An unconfirmed
  // bill has none either.
  const status = bill.value?.status
  // An unconfirmed bill can be confirmed but not edited, a paid one offers no main button, and
  // another status leads to the form. Payment photos have a section only for unconfirmed and paid
  // bills, with a line of text where there are none.
  return (
    <RecordPage
      title="Chi tiết hóa đơn"
      actions={(status === billStatus.unpaid || status === billStatus.paid) && <DeleteButton onPressed={deleteBill.run} />}
      record={bill}
      buttons={bill => [
        bill.status === billStatus.unconfirmed
          ? { text: 'Xác nhận đã thanh toán', press: confirmPayment, color: 'var(--done)' }
          : bill.status !== billStatus.paid && { text: 'Chỉnh sửa', press: () => edit(bill) },
      ]}
    >
      {bill => (
        <>
          <BillFacts bill={bill} title={`Mã hoá đơn: ${bill.id}`} note={`Ghi chú: ${bill.note ?? '...'}`} hasMonth hasTower>
            <MoneyLine label="Tiền phòng :" money={bill.totalMoneyMotel} />
            <MoneyLine label="Tiền dịch vụ :" money={bill.totalMoneyService} />
            <MoneyLine label="Giảm giá :" money={bill.discount} />
            <LabelValue
              label="Đã dùng tiền cọc thanh toán :"
              value={`- ${LumoStringUtils.convertToMoney(bill.totalMoneyHasPaidByDeposit ?? 0)} đ`}
            />
            <MoneyLine label="Tổng thanh toán :" money={bill.totalFinal} total />
          </BillFacts>
          <BillServices bill={bill} words={hostWords} />
          {(bill.status === billStatus.unconfirmed || bill.status === billStatus.paid) && (
            <Section title="Ảnh thanh toán" brand="band">
              {bill.images ? <ImageRow images={bill.images} /> : 'Không có ảnh'}
            </Section>
          )}
        </>
      )}
    </RecordPage>
  )
})
