/*
 * Shows the app bar with short and long titles, with and without actions, in colour and empty.
 */
import { MdAdd, MdFilterAlt, MdSearch } from 'react-icons/md'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { AppBarButton, LumoAppBar } from './lumo_appbar'

const press = () => LumoAlert.showSuccess('Thành công')

/**
 * Each bar asks for the current route, so its back button is live and leaves the gallery itself.
 * The bar with a `color` turns white, and its title and icon take that colour.
 */
export default () => (
  <div style={{ display: 'grid', gap: 8 }}>
    <LumoAppBar titleText="Quản lý phòng trọ" />
    <LumoAppBar
      titleText="Quản lý người thuê"
      actions={
        <>
          <AppBarButton label="Lọc" icon={<MdFilterAlt />} onPressed={press} />
          <AppBarButton label="Tìm kiếm" icon={<MdSearch />} onPressed={press} />
          <AppBarButton label="Thêm" icon={<MdAdd />} onPressed={press} />
        </>
      }
    />
    <LumoAppBar titleText="Thêm danh mục bài đăng hỗ trợ" />
    <LumoAppBar titleText="Hoá đơn" actions={<AppBarButton label="Thêm" icon={<MdAdd />} onPressed={press} />} />
    <LumoAppBar titleText="Nạp tiền" color="var(--text)" />
    <LumoAppBar />
  </div>
)
