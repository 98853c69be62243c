/*
 * Shows a person's picture, name, phone number and email. For a host, these details become the
 * header of a searchable list of the host's posts; for anyone else they stand alone and no search
 * is made.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdOutlineEmail, MdOutlinePerson, MdOutlinePhone } from 'react-icons/md'
import { PersonName } from '~/components/person/person'
import { phoneFor } from '~/components/post_detail/room_post'
import { PostItem } from '~/components/post_item/post_item'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { Avatar } from '~/kit/image/avatar'
import { ShowImage } from '~/kit/image/show_image'
import { useController } from '~/kit/navigator/navigator_view'
import { Row } from '~/kit/scaffold/row'
import { Scaffold } from '~/kit/scaffold/scaffold'
import type { User } from '~/model/user'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { FindRoomController } from '../post_search/find_room_controller'
import { FoundPosts } from '../post_search/found_posts'
import styles from './personal_information_screen.module.css'

interface PersonalInformationScreenProps {
  /** The number that the host's posts are found by. */
  phoneNumber?: string | null
  user: User
  /**
   * Taken as true when left out, so a caller showing someone who is not a host has to pass false.
   */
  isHost?: boolean
}

/** Someone as others see them; a host with the rooms on offer. */
export default ({ phoneNumber, user, isHost = true }: PersonalInformationScreenProps) => (
  <Scaffold title={isHost ? 'Thông tin chủ trọ' : 'Thông tin cá nhân'}>
    {isHost ? <HostPosts phoneNumber={phoneNumber} person={<Person user={user} />} /> : <Person user={user} />}
  </Scaffold>
)

/**
 * A component of its own because hooks must not run conditionally: the search controller is
 * created only when this is rendered, that is, for a host.
 */
function HostPosts({ phoneNumber, person }: { phoneNumber?: string | null; person: ReactNode }) {
  // The posts are found by the phone number passed to the screen, not by the one in the user
  // record.
  const search = useController(() => new FindRoomController(RoomPostRepository.getAllRoomPost, { phoneNumber }))
  return (
    <FoundPosts
      search={search}
      hasFilterButton
      shape="tiles"
      header={
        <>
          {person}
          <h2 className={styles.title}>Danh sách tin đã đăng</h2>
        </>
      }
      row={post => <PostItem post={post} />}
    />
  )
}

/**
 * The phone row passes the login state to phoneFor along with the number, so the text can depend
 * on whether the viewer is logged in. The email row is left out if there is none.
 */
const Person = observer(({ user }: { user: User }) => {
  const avatar = user.avatarImage ?? ''
  return (
    <section className={styles.person}>
      {/* Only the service's own account shows its picture in full. */}
      <button
        type="button"
        className={styles.avatar}
        aria-label="Ảnh đại diện"
        disabled={user.id !== 1}
        onClick={() => ShowImage.seeImage(0, [avatar])}
      >
        <Avatar src={avatar} size={80} />
      </button>
      <Row icon={<MdOutlinePerson />} title={<PersonName user={user} />} />
      <Row icon={<MdOutlinePhone />} title={phoneFor(DataAppController.isLogin, user.phoneNumber)} />
      {user.email && <Row icon={<MdOutlineEmail />} title={user.email} />}
    </section>
  )
})
