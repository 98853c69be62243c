import { postStatus } from '~/const/status'
import { ConfirmDialog } from '~/kit/dialogs'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'

interface Moderated {
  setStatus: (status: number) => Promise<unknown>
  /** What becomes of a hidden post that is shown again; some have to be approved once more. */
  shown: number
  /** The toast of a decision. */
  done?: string
}

const askToHide = () =>
  Navigator.push(ConfirmDialog, {
    title: 'Xác nhận ẩn bài đăng',
    text: 'Bạn có chắc chắn muốn ẩn bài đăng này ?',
    no: 'Cancel',
    yes: 'OK',
  })

/** The buttons by which administrators decide about a post. Its page closes then: the next case waits on the list below. */
export function decisions(route: Route, { setStatus, shown, done }: Moderated) {
  const decide = (status: number, ask: string | typeof askToHide) =>
    new RecordAction({ ask, isDecision: true, send: () => setStatus(status), done, after: () => route.close('gone') })
  return {
    approve: { text: 'Duyệt', press: decide(postStatus.active, 'Bạn có chắc muốn duyệt bài đăng này'), leads: true },
    refuse: { text: 'Huỷ', press: decide(postStatus.hidden, 'Bạn có chắc muốn hủy bài đăng này') },
    hide: { text: 'Ẩn bài đăng', press: decide(postStatus.hidden, askToHide) },
    show: { text: 'Hiển thị', press: decide(shown, 'Bạn có chắc muốn hiện lại bài đăng này'), leads: true },
  }
}
