/*
 * Shows one commission with the bank account to pay into and a place for photos of the payment.
 * The controller loads the record as soon as it is built; the photos are bound to that record, and
 * the confirm action sends them along with the next status, then closes the route. The button and
 * the editing of photos hang on the same condition, an unpaid status, so the two have to change
 * together.
 */
import { observer } from 'mobx-react-lite'
import { HomeController } from '~/components/home_content/home_controller'
import { RecordImages } from '~/components/image_picker/record_images'
import { commissionStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { RecordForm } from '~/kit/form/record_form'
import type { Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { ReadOnly } from '~/kit/text_field/form_key'
import { LumoDateUtils } from '~/utils/lumo_date_utils'

/**
 * The functions in these fields read id and route when they are called, not when the fields are
 * set up. That is why loading starts in the constructor body, where both have been assigned.
 */
class CommissionDetailManageController {
  readonly commission = new RemoteRecord(() => ManageRepository.getCommissionManage({ id: this.id }))
  readonly confirmCommissionManage = new RecordAction({
    isDecision: true,
    // The photos are read at the moment of sending, so those added since the record was loaded go
    // along, and none at all becomes an empty list. The record must be loaded by then, which holds
    // because the button is built from its status.
    send: () => {
      const { imagesHostPaid } = this.commission.value!
      return ManageRepository.confirmCommissionManage({
        id: this.id,
        status: commissionStatus.unconfirmed,
        imagesHostPaid: imagesHostPaid ?? [],
      })
    },
    done: 'Thành công',
    after: () => this.route.close(),
  })
  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    this.commission.load()
  }
}

/** Hosts pay by bank transfer, and report it here. */
export default observer(function CommissionDetailManageScreen({ id }: { id: number }) {
  const { commission, confirmCommissionManage } = useController(route => new CommissionDetailManageController(route, id))
  // The account comes from the home data and not from the commission, and may be absent, hence the
  // optional access below.
  const bank = HomeController.homeApp.adminContacts
  return (
    <RecordForm
      title="Chi tiết chuyển hoa hồng"
      record={commission}
      buttons={({ status }) => [
        status === commissionStatus.unpaid && { text: 'Xác nhận đã thanh toán', press: confirmCommissionManage },
      ]}
    >
      {commission => (
        <>
          <Section>
            <LabelValue label="Tên chủ nhà :" value={commission.host?.name} />
            <MoneyLine label="Số tiền cần thanh toán" money={commission.moneyCommissionAdmin} leads />
            <LabelValue label="Từ bài đăng" value={commission.moPost?.title} />
            <LabelValue label="Ngày tạo :" value={LumoDateUtils.getDDMMYY(commission.createdAt)} />
          </Section>
          <Section title="Thông tin chuyển tiền">
            <LabelValue label="Số tài khoản :" value={bank?.bankAccountNumber} />
            <LabelValue label="Tên ngân hàng :" value={bank?.bankName} />
            <LabelValue label="Tài khoản thụ hưởng :" value={bank?.bankAccountName} />
          </Section>
          <ReadOnly isReadOnly={commission.status !== commissionStatus.unpaid}>
            <Section>
              <RecordImages of={commission} at="imagesHostPaid" title="Ảnh thanh toán" type="ANOTHER_FILES_FOLDER" />
            </Section>
          </ReadOnly>
        </>
      )}
    </RecordForm>
  )
})
