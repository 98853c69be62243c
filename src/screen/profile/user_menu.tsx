/*
 * Builds the menu of an account that is neither admin nor host from one fixed list of entries. The
 * user's accountRank decides which entries remain and whether the shop card stands above them.
 * Menu gets the filtered list and draws it.
 */
import { observer } from 'mobx-react-lite'
import { Card } from '~/kit/scaffold/section'
import { EntryStrip } from '~/screen/home/entry_strip'
import {
  CartScreen,
  ContractUserScreen,
  CustomerPostScreen,
  FavouriteScreen,
  OrdersScreen,
  ProblemScreen,
  UserBillScreen,
  WalletHistoryScreen,
} from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { type Entry, logOut, Menu, to } from './menu'
import styles from './menu.module.css'

/**
 * An entry without isForLoyal is for everybody; one with it needs rank 1. Of the nine entries four
 * carry the flag, so other ranks see five. The order here is the order handed to Menu. In the last
 * entry the icon must follow the spread, or an icon within logOut would win.
 */
const entries: (Entry & { isForLoyal?: boolean })[] = [
  { label: 'Quản lý bài đăng', icon: 'icon_host/quan-ly-phong', open: to(CustomerPostScreen) },
  { label: 'Quản lý đơn hàng dịch vụ', icon: 'icon_admin/quan-ly-don-hang-dich-vu', open: to(OrdersScreen) },
  { label: 'Giỏ hàng', icon: 'icon_user/gio-hang', isForLoyal: true, open: to(CartScreen) },
  {
    label: 'Báo cáo sự cố',
    icon: 'icon_user/bao-cao-su-co',
    isForLoyal: true,
    badge: 'totalQuantityProblemNotDone',
    open: to(ProblemScreen),
  },
  {
    label: 'Hoá đơn',
    icon: 'icon_user/hoa-don',
    isForLoyal: true,
    badge: 'totalQuantityBillsNeedPaid',
    open: to(UserBillScreen),
  },
  { label: 'Hợp đồng', icon: 'icon_user/hop-dong', badge: 'totalQuantityContractPending', open: to(ContractUserScreen) },
  { label: 'Bài đăng yêu thích', icon: 'icon_user/bai-dang-da-luu', open: to(FavouriteScreen) },
  { label: 'Ví cộng tác viên', icon: 'icon_user/vi-cong-tac-vien', isForLoyal: true, open: to(WalletHistoryScreen) },
  { ...logOut, icon: 'icon_user/dang-xuat' },
]

export const UserMenu = observer(() => {
  // Read inside the observer, so a change of rank filters the list again.
  const isLoyal = DataAppController.user.accountRank === 1
  return (
    <>
      {isLoyal && (
        <Card flush>
          <div className={styles.shop}>
            <EntryStrip entries={[]} />
          </div>
        </Card>
      )}
      <Menu entries={entries.filter(({ isForLoyal }) => isLoyal || !isForLoyal)} first={UserBillScreen} />
    </>
  )
})
