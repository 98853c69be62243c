/*
 * Lets a renter choose between posts that look for a room and posts that look for a roommate, and
 * opens the list of the chosen kind.
 */
import { Navigator, type Screen } from '~/kit/navigator/navigator'
import { Row } from '~/kit/scaffold/row'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Card } from '~/kit/scaffold/section'
import { CustomerPostFindRoomScreen, CustomerPostRoommateScreen } from '~/screen/screens'

/**
 * The name is also the React key, so it must be unique. The picture is a file name without folder
 * or extension, and the screens are pushed without any props.
 */
const kinds: [name: string, picture: string, screen: Screen<object>][] = [
  ['Tìm phòng', 'bai_dang_tim_phong', CustomerPostFindRoomScreen],
  ['Tìm người ở ghép', 'tim_nguoi_o_ghep', CustomerPostRoommateScreen],
]

/** The two kinds of post that a renter writes. */
export default function CustomerPostScreen() {
  return (
    <Scaffold title="Quản lý bài đăng">
      {kinds.map(([name, picture, screen]) => (
        <Card key={name} flush>
          <Row
            icon={<img src={`/assets/images/${picture}.png`} width={40} height={40} alt="" />}
            title={<b style={{ color: 'var(--brand-deep)' }}>{name}</b>}
            onPressed={() => Navigator.push(screen)}
          />
        </Card>
      ))}
    </Scaffold>
  )
}
