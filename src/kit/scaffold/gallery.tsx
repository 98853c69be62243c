import { useState } from 'react'
import { MdAdd, MdHome, MdReceiptLong } from 'react-icons/md'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { LumoButtonFullParent, TextButton } from '~/kit/button/lumo_button'
import { Chip, Chips, CountBadge, StatusBadge } from './chip'
import { LabelValue, Row, SwitchRow } from './row'
import { FloatingButton, Scaffold } from './scaffold'
import { Card, Section } from './section'

const press = () => LumoAlert.showSuccess('Thành công')

export default function Gallery() {
  const [types, setTypes] = useState(['Phòng trọ'])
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
      <Card onPressed={press}>
        <LabelValue label={<b>Nguyễn Thị Minh Khai</b>} value={<StatusBadge tone="waiting">Chờ thanh toán</StatusBadge>} />
        <LabelValue label="Tổng cộng" value="4.250.000 đ" strong />
      </Card>
      <Card>Thẻ không bấm được</Card>
      <div style={{ height: 420, margin: 16, outline: '1px solid var(--line)' }}>
        <Scaffold
          title="Danh sách phòng"
          floating={<FloatingButton label="Thêm" icon={<MdAdd />} onPressed={press} />}
          bottom={
            <>
              <LumoButtonFullParent text="Từ chối" color="var(--danger)" onPressed={press} />
              <LumoButtonFullParent text="Xác nhận" onPressed={press} />
            </>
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
