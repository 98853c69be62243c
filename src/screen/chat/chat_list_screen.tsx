/*
 * Shows the conversations kept by ChatListController, each with its group label, last message and
 * age. Above them stand people whose first message has not arrived and who have no row yet.
 * Pressing either kind opens the chat with that person.
 */
import { useState } from 'react'
import { BoxListPage } from '~/components/conversation/box_list_page'
import { BoxRow } from '~/components/conversation/box_row'
import { Navigator } from '~/kit/navigator/navigator'
import { useKeptController } from '~/kit/navigator/navigator_view'
import { Card } from '~/kit/scaffold/section'
import { BoxChat } from '~/model/box_chat'
import type { User } from '~/model/user'
import { ChatDetailScreen } from '~/screen/screens'
import { DateTime } from '~/utils/date_time'
import { LumoDateUtils, startOfDay } from '~/utils/lumo_date_utils'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { ChatListController } from './chat_list_controller'

/** One's own conversations; `toUser` opens the one with this person at once. */
export default function ChatListScreen({ toUser }: { toUser?: User | null }) {
  const controller = useKeptController(() => new ChatListController())
  const open = (user: User) => Navigator.push(ChatDetailScreen, { user })
  // The initializer serves to do this once and not on every render. The timer puts the push off
  // until rendering is over, and when the chat closes the list and its pinned rows are asked for
  // anew.
  useState(() => toUser && setTimeout(() => open(toUser).then(() => controller.getChatAdminHelper())))
  return (
    <BoxListPage
      boxes={controller.boxes}
      card={box => (
        <BoxRow
          box={box}
          note={controller.groupOf(box).label}
          text={controller.hasFailed(box) ? unsent : textOf(box)}
          time={ageOf(box)}
        />
      )}
      tint={box => controller.groupOf(box).tint}
      open={open}
      header={() =>
        controller.unlisted.map(toUser => (
          <Card key={toUser.id} line onPressed={() => open(toUser)}>
            <BoxRow box={BoxChat({ toUser })} text={unsent} time="" />
          </Card>
        ))
      }
    />
  )
}

const unsent = 'Có tin nhắn chưa gửi được'
/**
 * Attached posts win over the text. With isMyLastMessage 1 and the text 'Chào' the row reads 'Bạn:
 * Chào'; a missing text leaves it empty.
 */
const textOf = ({ isMyLastMessage, lastListMoPostId, lastMess }: BoxChat) =>
  `${isMyLastMessage === 1 ? 'Bạn: ' : ''}${lastListMoPostId?.length ? 'Tin phòng đính kèm' : (lastMess ?? '')}`

function ageOf({ updatedAt }: BoxChat) {
  const time = updatedAt ?? DateTime.now()
  // Counts calendar days from midnight to midnight. Rounding evens out a clock change: a day of 23
  // hours gives 0.96 and still counts as 1.
  const days = Math.round((+startOfDay(new Date()) - +startOfDay(time.toDate())) / 86_400_000)
  // Three days ago is still told as an age; from four days on the date is shown.
  return days > 3 ? LumoDateUtils.getDDMMYY(time) : LumoStringUtils.displayTimeAgoFromTime(time)
}
