/*
 * Holds a room post for its administration page, along with the actions open to administrators.
 * The constructor starts the load, and the page passes the loaded post to buttons, which picks
 * actions by status and verification. Each decision asks first, sends through the repository and
 * closes the route on success; a failed decision leaves the page open.
 */
import { postStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import type { ActionButton, ActionButtonList } from '~/kit/record_action/action_buttons'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { MotelPost } from '~/model/motel_post'
import { AddUpdatePostManagementScreen } from '~/screen/screens'
import { decisions } from '../decisions'

const done = 'Thành công'

export class PostDetailsController {
  readonly post = new RemoteRecord(() => RoomPostRepository.getRoomPost({ id: this.id }))
  readonly deleteMotelPost = new RecordAction({
    askToDelete: 'Bạn có chắc muốn xoá bài đăng này',
    send: () => AdminManageRepository.deleteMotelPost({ id: this.id }),
    done,
    after: () => this.route.close('gone'),
    // A failed deletion closes the page as well, but without 'gone', so the opener isn't told that
    // the post was removed.
    failed: () => this.route.close(),
  })
  /**
   * Verifying alone passes no outcome, so the route closes without 'gone': the post stays in its
   * state.
   */
  private readonly verify = this.step('Bạn có chắc muốn xác thực bài đăng này', () => this.setVerified(true))
  private readonly unverify = this.step('Bạn có chắc muốn huỷ xác thực bài đăng này', () => this.setVerified(false))
  /** One after the other: with the approval the host hears whether the post is verified. */
  private readonly approveVerified = this.step(
    'Bạn có chắc muốn duyệt và xác thực bài đăng này',
    () => this.setVerified(true).then(() => this.setStatus(postStatus.active)),
    'gone',
  )
  private readonly decisions

  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    // A hidden post that is shown again goes back to waiting, not to active, and so needs approval
    // once more.
    this.decisions = decisions(route, { setStatus: status => this.setStatus(status), shown: postStatus.waiting, done })
    this.post.load()
  }

  /**
   * For decisions whose outcome differs; the shared ones always close with 'gone'.
   */
  private step(ask: string, send: () => Promise<unknown>, outcome?: 'gone') {
    return new RecordAction({ ask, isDecision: true, send, done, after: () => this.route.close(outcome) })
  }
  private setStatus(status: number) {
    return AdminManageRepository.approvePost({ id: this.id, status })
  }
  private setVerified(adminVerified: boolean) {
    return AdminManageRepository.verify({ id: this.id, adminVerified })
  }

  /**
   * Takes the promise of the pushed editor and leaves it to the record to follow, with the route
   * at hand.
   */
  edit(left: Promise<unknown>) {
    return this.post.followEditor(this.route, left)
  }

  /** What the state of the post leaves open to administrators. */
  buttons({ status, adminVerified }: MotelPost): ActionButtonList {
    const { approve, refuse, hide, show } = this.decisions
    const edit = (text: string): ActionButton => ({
      text,
      press: () => this.edit(Navigator.push(AddUpdatePostManagementScreen, { id: this.id })),
    })
    // Verifying a waiting post approves it too, the approval being sent only after the
    // verification has succeeded. An active post is only verified. One already verified gets the
    // way back instead.
    const verify = adminVerified
      ? { text: 'Huỷ xác thực', press: this.unverify }
      : status === postStatus.waiting
        ? { text: 'Xác thực', press: this.approveVerified, color: 'var(--done)' }
        : { text: 'Xác thực', press: this.verify }
    if (status === postStatus.waiting) return [edit('Chỉnh sửa'), approve, verify, refuse]
    // Reached by posts that don't wait. An active one can be hidden or have its verification
    // changed; in other states it can only be edited or shown again, and the verify button is left
    // out.
    return status === postStatus.active ? [edit('Cập nhật'), hide, verify] : [edit('Cập nhật'), show]
  }
}
