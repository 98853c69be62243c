import { MdPhone, MdPlace, MdReport } from 'react-icons/md'
import { paymentTerm, typeUnitChoice, typeUnitHint } from '~/const/service'
import { showDialogNotificationOneButton, showDialogYesNo } from '~/kit/dialog/questions'
import { ChoiceDialog, ChoiceSheet, ConfirmDialog, InputDialog, NoteDialog, QrCodeDialog } from '~/kit/dialogs'
import { dialog, Navigator, sheet } from '~/kit/navigator/navigator'
import { numberIn } from '~/kit/text_field/thousands'
import type { AdminDiscover } from '~/model/admin_discover'

const ServiceIconSheet = sheet(() => import('./service_icon_sheet'))
const ReasonDialog = dialog(() => import('./reason_dialog'))
const KycDialog = dialog(() => import('./kyc_dialog'))

const brand = { color: 'var(--brand)', size: 24 }
const red = { color: 'var(--red)', size: 24 }

/**
 * The questions that any screen or controller may ask. Each answers with a promise that settles once its dialog is closed:
 * with what was confirmed or picked, or with nothing when the dialog was left otherwise.
 */
export const LumoDialogApp = {
  showDialogYesNo,
  showDialogOneButton: () =>
    Navigator.push(ConfirmDialog, {
      title: 'Thông báo',
      text: 'Nếu sau 48 giờ bạn không tạo hợp đồng cho khách thuê thì sẽ bị trừ điểm tín nhiệm. Hãy hoàn thành hợp đồng sớm nha',
      yes: 'Close',
    }),
  showDialogNotificationOneButton,
  showDialogBalance: (button: string, text: string, title: string) =>
    Navigator.push(ConfirmDialog, { title, text, yes: button, offer: true }),
  showDialogKyc: () => Navigator.push(KycDialog),
  showQRCodePopup: (imageUrl: string) => Navigator.push(QrCodeDialog, { imageUrl }),

  /** An amount as it was typed, "," between its thousands. `check` tells what is wrong with it. */
  showDialogInput: (label: string, textInput?: string | number | null, check?: (text: string) => string | false) =>
    Navigator.push(InputDialog, { label, textInput, check }),
  showDialogFixService: (textInput?: string | number | null) =>
    Navigator.push(InputDialog, {
      label: 'Sửa giá',
      textInput,
      check: text => numberIn(text) === undefined && 'Vui lòng nhập số tiền',
    }),
  /** An empty text when there was none, unless `none` says that one is needed. */
  showDialogInputNote: (textInput?: string | null, none?: string) => Navigator.push(NoteDialog, { textInput, none }),
  /** An empty text when it was confirmed without a reason, unless `none` says that one is needed. */
  showDialogDropdown: (none?: string) => Navigator.push(ReasonDialog, { none }),

  showDialogSex: (current: number | null) =>
    Navigator.push(ChoiceSheet, {
      title: 'Chọn giới tính',
      current: current ?? 0,
      choices: ['Nam, Nữ', 'Nam', 'Nữ'].map((label, code) => ({ code, label })),
    }),
  /** 0: report the post; 1: call the hotline, which is the operator's phone number among the home content. */
  showDialogReport: (hotline?: string | null) =>
    Navigator.push(ChoiceSheet, {
      choices: [
        { code: 0, label: 'Gửi phản hồi', icon: <MdReport {...red} /> },
        { code: 1, label: `Gọi hotline ${hotline ?? ''}`, icon: <MdPhone {...red} /> },
      ],
    }),
  showDialogServiceType: () =>
    Navigator.push(ChoiceSheet, {
      title: 'Thu phí dựa trên',
      choices: typeUnitChoice.all.map(({ code, label }) => ({ code, label, hint: typeUnitHint.label(code) })),
    }),
  showDialogPaymentTerm: () =>
    Navigator.push(ChoiceSheet, {
      title: 'Chọn kỳ hạn nộp',
      choices: paymentTerm.map(code => ({ code, label: `${code} Tháng` })),
      cards: true,
    }),
  showDialogServiceIcon: () => Navigator.push(ServiceIconSheet),
  showDialogChangeDiscover: async (areas: readonly AdminDiscover[]) => {
    const at = await Navigator.push(ChoiceDialog, {
      title: (
        <>
          <MdPlace {...brand} style={{ display: 'inline', verticalAlign: 'bottom' }} /> Chọn khu vực tìm kiếm
        </>
      ),
      choices: areas.map(({ province, provinceName }, code) => ({
        code,
        label: province == null ? <span style={{ color: 'var(--brand-deep)' }}>{provinceName}</span> : provinceName,
      })),
    })
    return at === undefined ? undefined : areas[at]
  },
}
