/*
 * Joins the conversation page to its controller: typed text, photos and posts go to the
 * controller's thread, and what the page shows is read back from the controller's conversation,
 * draft and attached room. The component is an observer, so it renders again when the observable
 * values it reads change. The attachment sheet offers a camera, the photo library and, for hosts
 * only, their posts.
 */
import { observer } from 'mobx-react-lite'
import { MdClose, MdHome, MdPhone, MdPhotoCamera, MdPhotoLibrary } from 'react-icons/md'
import { ConversationPage } from '~/components/conversation/conversation_page'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { ChoiceSheet } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import type { MotelPost } from '~/model/motel_post'
import type { User } from '~/model/user'
import { pickImage, takeImage } from '~/platform/gallery'
import { PersonalInformationScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { Call } from '~/utils/call'
import { ChatDetailController } from './chat_detail_controller'
import styles from './chat_detail_screen.module.css'
import { ChooseRoomChatScreen } from './screens'

interface ChatDetailScreenProps {
  /** The other one; only the id must be known. */
  user: User
  /** A room to talk about, which goes out with the first message. */
  motelPost?: MotelPost | null
}

export default observer(function ChatDetailScreen({ user, motelPost }: ChatDetailScreenProps) {
  const controller = useController(() => new ChatDetailController(user, motelPost))
  const { conversation, thread } = controller
  // Read from the conversation and not from the prop, since the prop may hold no more than an id
  // while the title and the call button need a name and a phone number.
  const { toUser } = conversation

  const attach = async () => {
    // Someone who is not a host has no posts to pick, so that way is left out of the sheet.
    const choice = await Navigator.push(ChoiceSheet, {
      choices: ways.filter(({ code }) => code !== ROOM || DataAppController.user.isHost),
    })
    // CAMERA is 0, so the choice must be compared and not just tested for truth. The closing
    // entry, code 3, matches none of the three and does nothing. Where no photo was taken,
    // sendImage returns without sending.
    if (choice === CAMERA) controller.sendImage(await takeImage('environment'))
    if (choice === LIBRARY) controller.sendImage(await pickImage())
    if (choice === ROOM) {
      const posts = await Navigator.push(ChooseRoomChatScreen)
      // The picked posts go out together as one message. The room in controller.motelPost is
      // untouched by this and still waits for the next text or photo.
      if (posts) controller.handleSendMotelPost(posts)
    }
  }
  return (
    <ConversationPage
      conversation={conversation}
      onTitlePressed={() =>
        Navigator.push(PersonalInformationScreen, {
          phoneNumber: toUser.phoneNumber,
          user: toUser,
          isHost: toUser.isHost !== false,
        })
      }
      actions={<AppBarButton label="Gọi" icon={<MdPhone />} onPressed={() => Call.call(toUser.phoneNumber ?? '')} />}
      draft={controller.draft}
      onChanged={text => thread.type(text)}
      attached={
        controller.motelPost && (
          <p className={styles.room}>
            <MdHome aria-label="Tin phòng đính kèm" />
            {controller.motelPost.title}
          </p>
        )
      }
      onSendPressed={text => controller.sendText(text)}
      onAttachmentPressed={attach}
      sendAgain={message => thread.sendAgain(message)}
      discard={message => thread.discard(message)}
    />
  )
})

/**
 * These stand below the component but are read only when attach runs, by which time the module has
 * been evaluated.
 */
const [CAMERA, LIBRARY, ROOM] = [0, 1, 2]
const ways = [
  { code: CAMERA, label: 'Máy ảnh', icon: <MdPhotoCamera /> },
  { code: LIBRARY, label: 'Thư viện ảnh', icon: <MdPhotoLibrary /> },
  { code: ROOM, label: 'Chọn phòng', icon: <MdHome /> },
  { code: 3, label: 'Đóng', icon: <MdClose /> },
]
