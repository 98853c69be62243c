/*
 * Shows the problem card and the three form sections with sample data. The cards read the fixed
 * sample and two variants of it, while the sections share a single draft, so what is entered in
 * one section belongs to the same record as the others.
 */
import { useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { draftOf } from '~/kit/form/draft'
import { Card } from '~/kit/scaffold/section'
import { MotelRoom } from '~/model/motel_room'
import { Problem } from '~/model/problem'
import { User } from '~/model/user'
import { ProblemCard } from './problem_card'
import { ProblemPhotos, ProblemStory, ProblemUrgency } from './problem_fields'

/**
 * Serves the cards and the room field alike. Handing it over as `chooseRoom` is also what makes
 * that field a required one.
 */
const press = () => LumoAlert.showSuccess('Thành công')
const problem = Problem({
  id: 1,
  reason: 'Điều hoà phòng ngủ chạy nhưng chỉ ra gió, đã thử vệ sinh lưới lọc',
  severity: 1,
  motel: MotelRoom({
    id: 1,
    motelName: 'P.301',
    addressDetail: 'Số 12, ngõ 68 Nguyễn Trãi',
    wardsName: 'Phường Thượng Đình',
    districtName: 'Quận Thanh Xuân',
    provinceName: 'Thành phố Hà Nội',
  }),
  user: User({ name: 'Lê Hoàng Nam' }),
})

export default function Gallery() {
  // Given as a function, so later renders keep the first draft and don't build another.
  const [draft] = useState(() => draftOf(problem))
  return (
    <>
      {[problem, { ...problem, severity: 2 }, Problem()].map(one => (
        <Card key={one.severity} onPressed={press}>
          <ProblemCard {...one} />
        </Card>
      ))}
      <ProblemStory problem={draft} chooseRoom={press} />
      <ProblemPhotos problem={draft} />
      <ProblemUrgency problem={draft} />
    </>
  )
}
