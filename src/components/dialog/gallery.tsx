/*
 * A list with one row per dialog, where a tap opens that dialog with sample arguments and then
 * shows its answer as JSON in an alert. The rows are built from a table of titles and functions,
 * so an entry added to the table gets its row without further change.
 */
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { MonthDialog } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { AdminDiscover } from '~/model/admin_discover'
import { LumoDialogApp } from './lumo_dialog_app'

/**
 * The rows call these without arguments, so a dialog that takes some is wrapped in a function that
 * holds them.
 */
const examples: Record<string, () => Promise<unknown>> = {
  showDialogYesNo: () => LumoDialogApp.showDialogYesNo('Bạn có chắc muốn xoá bài đăng này'),
  showDialogOneButton: LumoDialogApp.showDialogOneButton,
  showDialogNotificationOneButton: LumoDialogApp.showDialogNotificationOneButton,
  showDialogBalance: () =>
    LumoDialogApp.showDialogBalance(
      'Nạp ví',
      'Opps~ Hình như số dư trong ví của bạn không đủ rồi. Hãy nạp thêm vào ví để tiếp tục thanh toán nha.',
      'Số dư không đủ',
    ),
  showDialogKyc: LumoDialogApp.showDialogKyc,
  showQRCodePopup: () => LumoDialogApp.showQRCodePopup('/assets/images/default_avatar.png'),
  showDialogInput: () => LumoDialogApp.showDialogInput('Tiền phòng', 2500000),
  showDialogFixService: () => LumoDialogApp.showDialogFixService('15000'),
  showDialogInputNote: () => LumoDialogApp.showDialogInputNote('Số 12, ngõ 68'),
  showDialogDropdown: () => LumoDialogApp.showDialogDropdown('Vui lòng chọn lý do'),
  // The code is a position in the sheet's choices, so 1 preselects 'Nam', while 0 would be 'Nam,
  // Nữ'.
  showDialogSex: () => LumoDialogApp.showDialogSex(1),
  showDialogReport: () => LumoDialogApp.showDialogReport('0900000000'),
  showDialogServiceType: LumoDialogApp.showDialogServiceType,
  showDialogPaymentTerm: LumoDialogApp.showDialogPaymentTerm,
  showDialogServiceIcon: LumoDialogApp.showDialogServiceIcon,
  MonthDialog: () => Navigator.push(MonthDialog),
  'MonthDialog range': () => Navigator.push(MonthDialog, { range: true }),
  // Gives the picked area itself; the last one has no province and so gets a coloured label.
  showDialogChangeDiscover: () =>
    LumoDialogApp.showDialogChangeDiscover([
      AdminDiscover({ province: 1, provinceName: 'Thành phố Hà Nội' }),
      AdminDiscover({ province: 79, provinceName: 'Thành phố Hồ Chí Minh' }),
      AdminDiscover({ provinceName: 'Khu vực khác' }),
    ]),
}

/**
 * A dialog left without an answer shows "undefined" in the alert.
 */
export default () => (
  <Section flush>
    {Object.entries(examples).map(([name, show]) => (
      <Row key={name} title={name} onPressed={async () => LumoAlert.showSuccess(`${JSON.stringify(await show())}`)} />
    ))}
  </Section>
)
