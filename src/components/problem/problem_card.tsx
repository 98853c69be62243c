/*
 * Lays out one problem as a head with its reason and severity, then lines for room, address,
 * person and time. The record's fields are the props themselves, so callers spread a problem into
 * it. A missing room or user leaves its line without text.
 */
import { MdCalendarMonth, MdHome, MdPerson, MdPlace, MdReportProblem } from 'react-icons/md'
import { fullAddress } from '~/components/post_item/post_text'
import { problemSeverity } from '~/const/status'
import { CardHead, IconLine } from '~/kit/scaffold/card_parts'
import type { Problem } from '~/model/problem'
import { LumoDateUtils } from '~/utils/lumo_date_utils'

/** What is broken, where, and who says so. Without a severity it counts as urgent. */
export function ProblemCard({ reason, severity, motel, user, createdAt }: Problem) {
  // Taken once, so that date and hour describe the same moment. Without a creation time it is the
  // moment of rendering, and moves on with each new render.
  const time = createdAt ?? new Date()
  return (
    <>
      <CardHead
        icon={<MdReportProblem />}
        title={reason}
        state={problemSeverity.label(severity ?? 0)}
        tone={problemSeverity.tone(severity ?? 0)}
      />
      <IconLine icon={<MdHome />}>{motel?.motelName}</IconLine>
      <IconLine icon={<MdPlace />} lines={4}>
        {motel && fullAddress(motel)}
      </IconLine>
      <IconLine icon={<MdPerson />}>{user?.name}</IconLine>
      <IconLine icon={<MdCalendarMonth />}>
        {`${LumoDateUtils.getDDMMYY(time)}\u00a0\u00a0 ${LumoDateUtils.getHHMM(time)}`}
      </IconLine>
    </>
  )
}
