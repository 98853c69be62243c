/*
 * Shows the parts of the scaffold kit on one page, with written-in sample data, so that their
 * looks can be compared side by side. Sections with rows, switches, chips and badges come first,
 * then cards for bills and for people, and last a whole `Scaffold` in a box of its own. The
 * switches and chips really change, through one list held in the component's state; what else can
 * be pressed leads to the same toast. The samples include the awkward cases: long names and
 * addresses, a missing amount, a button that is loading.
 */
import { useState } from 'react'
import {
  MdAdd,
  MdCheck,
  MdClose,
  MdDeleteOutline,
  MdEdit,
  MdHome,
  MdPerson,
  MdPhone,
  MdPlace,
  MdReceiptLong,
} from 'react-icons/md'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { IconButton } from '~/kit/button/icon_button'
import { TextButton } from '~/kit/button/lumo_button'
import { ActionButtons } from '~/kit/record_action/action_buttons'
import { BrandSigns, CardActions, CardHead, IconLine, MoneyLine, SmallButton } from './card_parts'
import { Chip, Chips, CountBadge, StatusBadge } from './chip'
import { LabelValue, Row, SwitchRow } from './row'
import { FloatingButton, Scaffold } from './scaffold'
import { Card, Section } from './section'

/**
 * Shared by rows, cards and the buttons inside them. A press on a button in a card gives one
 * toast, not two, because `Card` ignores clicks that come from within a button. That holds for the
 * loading one too: it has no handler, and the card stays quiet as well.
 */
const press = () => LumoAlert.showSuccess('Thành công')

/**
 * `as const` keeps each `tone` a literal, as `CardHead` demands; a plain `string` would not fit.
 * `room` serves as the key of the card, so no two entries may share it. The last entry tries out
 * what is missing: without a `tower` the subtitle is left out, and without `money` the amounts
 * read 0.
 */
const bills = [
  { room: 'P.301', tower: 'Toà nhà Sao Mai', state: 'Chờ thanh toán', tone: 'done', money: 3_500_000 },
  {
    room: 'Phòng đôi hướng Nam tầng 3, có ban công và gác lửng',
    tower: 'Chung cư mini Nguyễn Thị Minh Khai, cơ sở 2',
    state: 'Chờ xác nhận',
    tone: 'danger',
    money: 112_500_000,
  },
  { room: 'P.303', tower: null, state: 'Đã thanh toán', tone: 'past', money: null },
] as const

export default function Gallery() {
  // Holds the labels of whatever is on, for the rights and the room types alike. They can share
  // the list because no label occurs in both groups. At first the chip "Phòng trọ" is selected and
  // both switches are off. Each change sets a new array, since React would not redraw for one
  // changed in place.
  const [types, setTypes] = useState(['Phòng trọ'])
  // In the bills, `money &&` passes a missing amount on as null, so that its fee and total show 0
  // instead of a fee without rent. With 3,500,000 the total is 3,500,000 + 664,400 = 4,164,400.
  return (
    <>
      <Section title="Thông tin hợp đồng" action={<TextButton text="Chỉnh sửa" onPressed={press} />}>
        <LabelValue label="Phòng" value="P.201" />
        <LabelValue label="Tiền phòng" value="3.500.000 VNĐ/Tháng" strong />
        <LabelValue label="Địa chỉ" value="Số 12, ngõ 68, đường Cầu Giấy, Phường Quan Hoa, Quận Cầu Giấy, Hà Nội" />
        <LabelValue label="Trạng thái" value={<StatusBadge tone="done">Đang hoạt động</StatusBadge>} />
      </Section>
      <Section title="Quản lý" flush>
        <Row icon={<MdHome />} title="Phòng trọ" subtitle="Thêm, sửa và cho thuê" onPressed={press} />
        <Row icon={<MdReceiptLong />} title="Hoá đơn" end={<CountBadge count={12} />} onPressed={press} />
        <Row
          title="Điện, theo chỉ số"
          subtitle="3.800 đ/kWh"
          onPressed={press}
          action={<IconButton icon={<MdDeleteOutline />} label="Xoá" tone="danger" onPressed={press} />}
        />
        <Row
          title="Nước"
          end="28.000 đ/m³"
          onPressed={press}
          action={<IconButton icon={<MdDeleteOutline />} label="Xoá" tone="danger" onPressed={press} />}
        />
        <Row title="Phiên bản" end="1.0.0" />
      </Section>
      <Section title="Quyền" flush>
        {['Quản lý bài đăng', 'Quản lý hợp đồng'].map(right => (
          <SwitchRow
            key={right}
            title={right}
            isOn={types.includes(right)}
            onChanged={isOn => setTypes(isOn ? [...types, right] : types.filter(other => other !== right))}
          />
        ))}
      </Section>
      <Section title="Loại phòng">
        <Chips>
          {['Phòng trọ', 'Ký túc xá', 'Phòng trong chung cư', 'Nhà nguyên căn'].map(type => (
            <Chip
              key={type}
              selected={types.includes(type)}
              onPressed={() => setTypes(types.includes(type) ? types.filter(other => other !== type) : [...types, type])}
            >
              {type}
            </Chip>
          ))}
        </Chips>
        <div style={{ display: 'flex', flexWrap: 'wrap', gap: 8 }}>
          <StatusBadge tone="waiting">Chờ xác nhận</StatusBadge>
          <StatusBadge tone="done">Đã duyệt</StatusBadge>
          <StatusBadge tone="danger">Bị từ chối</StatusBadge>
          <StatusBadge tone="past">Đã ẩn</StatusBadge>
          <StatusBadge tone="brand">VIP</StatusBadge>
        </div>
      </Section>
      {bills.map(({ room, tower, state, tone, money }) => (
        <Card key={room} onPressed={press}>
          <CardHead title={room} subtitle={tower} state={state} tone={tone} />
          <MoneyLine label="Tiền phòng :" money={money} />
          <MoneyLine label="Tiền dịch vụ :" money={money && 664_400} />
          <MoneyLine label="Tổng thanh toán :" money={money && money + 664_400} total="done" />
        </Card>
      ))}
      <Card onPressed={press}>
        <CardHead title="Vòi nước bồn rửa bị rò rỉ" state="Đang yêu cầu" tone="danger" />
        <IconLine icon={<MdPerson />} leads end="Tháng 11-2026">
          Lê Hoàng Nam
        </IconLine>
        <IconLine icon={<MdPhone />}>0901000002</IconLine>
        <IconLine icon={<MdPlace />}>Số 12, ngõ 68 Nguyễn Trãi, Phường Thượng Đình, Quận Thanh Xuân, Thành phố Hà Nội</IconLine>
        <CardActions>
          <SmallButton text="Đang tư vấn" icon={<MdCheck />} tone="done" onPressed={press} />
          <SmallButton text="Từ chối" icon={<MdClose />} tone="danger" onPressed={press} />
          <SmallButton text="Chi tiết" onPressed={press} />
          <SmallButton text="Đang gửi" isLoading onPressed={press} />
        </CardActions>
      </Card>
      <Card>
        <CardHead title="Lê Hoàng Nam" end={<IconButton icon={<MdEdit />} label="Sửa" onPressed={press} />} />
        <MoneyLine label="Tiền hợp đồng:" money={3_500_000} unit=" VNĐ" leads="danger" />
        <BrandSigns>
          <IconLine icon={<MdPhone />}>0901000002</IconLine>
        </BrandSigns>
      </Card>
      <Card>Thẻ không bấm được</Card>
      <div style={{ height: 420, margin: 16, outline: '1px solid var(--line)' }}>
        <Scaffold
          title="Danh sách phòng"
          floating={<FloatingButton label="Thêm" icon={<MdAdd />} onPressed={press} />}
          bottom={
            <ActionButtons
              buttons={[
                { text: 'Xác nhận', press },
                { text: 'Từ chối', press, color: 'var(--danger)' },
              ]}
            />
          }
        >
          {[1, 2, 3, 4, 5].map(number => (
            <Card key={number} onPressed={press}>
              <LabelValue label={`Phòng ${number}`} value="2.000.000 đ" strong />
            </Card>
          ))}
        </Scaffold>
      </div>
    </>
  )
}
