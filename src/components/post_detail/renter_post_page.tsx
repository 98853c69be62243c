/*
 * Frames the page of a renter's post around one controller, whose record feeds the body, the
 * sharing and the contact bar. The caller supplies the endpoints and draws the post through
 * `children`. When the editor's promise resolves, the post is loaded again, whether or not
 * anything was changed.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import type { User } from '~/model/user'
import type { SharedLink } from '~/platform/links'
import { ChatListLockScreen } from '~/screen/screens'
import { ContactBar } from './contact_bar'
import { DetailSkeleton } from './detail_skeleton'
import { PostActions } from './post_actions'
import { type Endpoint, RenterPostController } from './renter_post_controller'
import type { Pictures } from './share_sheet'

/**
 * `T` ties `get`, `known` and `children` to one type of post. `observer` loses that parameter,
 * which is why the component is cast back to a generic function at its end.
 */
interface RenterPostPageProps<T extends object> {
  id: number
  kind: SharedLink['kind']
  title: string
  get: Endpoint<{ data: T | null }>
  countCall: Endpoint<unknown>
  /**
   * Unset, the share sheet offers no pictures.
   */
  hasPictures?: boolean
  /** Opens the administrators' editor, and settles when it is closed. */
  edit?: () => Promise<unknown>
  /** The post as its tile shows it. */
  known?: T
  children: (post: T, rest?: ReactNode) => ReactNode
}
/**
 * The least that a post must have for this frame: images and title for sharing, the user for the
 * chat.
 */
interface RenterPost extends Pictures {
  user: User | null
  phoneNumber: string | null
}

/** The post of a renter, who looks for a room or for someone to share one with. */
export const RenterPostPage = observer(<T extends RenterPost>({ id, kind, edit, ...props }: RenterPostPageProps<T>) => {
  // Handed over as a function because making the controller already sends the request.
  const controller = useController(() => new RenterPostController(id, props.get, props.countCall))
  // The record is kept, not its value: `onChat` reads `post.value` at the tap and so finds the
  // user loaded by then.
  const { post } = controller
  return (
    <RecordPage
      title={props.title}
      actions={
        <PostActions
          kind={kind}
          id={id}
          pictures={props.hasPictures ? post.value : undefined}
          onEdit={edit && (() => edit().then(() => post.load()))}
        />
      }
      bottom={
        <ContactBar
          kind={kind}
          id={id}
          post={post.value}
          onChat={() => Navigator.push(ChatListLockScreen, { toUser: post.value?.user })}
          onCalled={() => controller.countCall()}
        />
      }
      record={post}
      known={props.known}
      skeleton={<DetailSkeleton pictures={props.hasPictures && !props.known} />}
    >
      {props.children}
    </RecordPage>
  )
}) as <T extends RenterPost>(props: RenterPostPageProps<T>) => ReactNode
