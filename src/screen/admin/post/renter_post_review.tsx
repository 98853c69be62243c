/*
 * Shows a renter's post with the decisions its status allows, for whichever kind of post the
 * caller supplies. The caller passes the repository calls, an editor and a function that draws the
 * body; the controller turns the calls into a loaded record, a delete action and a set of
 * decisions. Editing hands the editor's promise to `refreshAfter` on the record, and deleting
 * closes the page.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdOutlineEdit } from 'react-icons/md'
import { DetailSkeleton } from '~/components/post_detail/detail_skeleton'
import { postStatus } from '~/const/status'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import type { Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RecordPage } from '~/kit/record_page/record_page'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { decisions } from './decisions'

interface RenterPostReviewProps<T extends object> {
  id: number
  title: string
  /**
   * These three calls take the id as an argument, so repository functions can be passed as they
   * are.
   */
  get: (call: { id: number }) => Promise<{ data: T | null }>
  setStatus: (call: { id: number; status: number }) => Promise<unknown>
  remove: (call: { id: number }) => Promise<unknown>
  /** Opens the writer's own editor, and settles when it is closed. */
  edit: () => Promise<unknown>
  /**
   * Goes to the skeleton alone, so that the placeholder matches a post with pictures. The body
   * decides for itself what it draws.
   */
  hasPictures?: boolean
  children: (post: T) => ReactNode
}

class RenterPostReviewController<T extends object> {
  /**
   * `this.calls` is read inside the arrow, at load time, because constructor parameter properties
   * may not be set yet while the field initialisers run.
   */
  readonly post = new RemoteRecord<T>(() => this.calls.get({ id: this.calls.id }))
  readonly remove = new RecordAction({
    askToDelete: 'Bạn có chắc chắn muốn xoá bài đăng này ?',
    send: () => this.calls.remove({ id: this.calls.id }),
    // Whoever pushed this page receives 'gone' and can tell a deletion from a plain return.
    after: () => this.route.close('gone'),
  })
  private readonly decisions

  constructor(
    private readonly route: Route,
    private readonly calls: Pick<RenterPostReviewProps<T>, 'id' | 'get' | 'setStatus' | 'remove'>,
  ) {
    // `setStatus` binds the id here, so a decision has to know only the status it sets. `shown` is
    // the same active status for which `buttons` offers hiding.
    this.decisions = decisions(route, {
      setStatus: status => calls.setStatus({ id: calls.id, status }),
      shown: postStatus.active,
    })
    // The controller starts the load itself; the component below only reads the record.
    this.post.load()
  }
  /**
   * A waiting post can be approved or refused, and an active one can be hidden. Any other status,
   * null included, falls through to the last case and offers `show`.
   */
  buttons(status: number | null) {
    const { approve, refuse, hide, show } = this.decisions
    if (status === postStatus.waiting) return [approve, refuse]
    return status === postStatus.active ? [hide] : [show]
  }
}

/** The post of a renter, for an administrator to decide about. */
export const RenterPostReview = observer(<T extends { status: number | null }>(props: RenterPostReviewProps<T>) => {
  // The whole props object serves as `calls`, and the constructor's type narrows it to the id and
  // the three calls. The cast that closes this component gives callers the generic signature, so
  // `children` is typed with the post that `get` delivers.
  const controller = useController(route => new RenterPostReviewController(route, props))
  const { post, remove } = controller
  return (
    <RecordPage
      title={props.title}
      actions={
        <>
          <AppBarButton label="Chỉnh sửa" icon={<MdOutlineEdit />} onPressed={() => post.refreshAfter(props.edit())} />
          <DeleteButton onPressed={remove.run} />
        </>
      }
      buttons={({ status }) => controller.buttons(status)}
      record={post}
      skeleton={<DetailSkeleton pictures={props.hasPictures} />}
    >
      {props.children}
    </RecordPage>
  )
}) as <T extends { status: number | null }>(props: RenterPostReviewProps<T>) => ReactNode
