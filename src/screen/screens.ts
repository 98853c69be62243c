/*
 * Gives the app's pages the names that `Navigator` is called with. Each `screen` here gets a
 * function around a dynamic `import`, so these calls load no page by themselves. This also lets a
 * controller name a page that depends on it: `RegisterController` takes `OtpRegisterScreen` from
 * here, while the page's own module is fetched later. Names that end in `LockScreen` pass through
 * `locked`. The last few pages come from lists kept by their own areas.
 */
import { screen } from '~/kit/navigator/navigator'
import { locked } from '~/session/check_login/locked'

/**
 * The path stays a literal inside `import()`, since a bundler finds the page's module by reading
 * that text; a path put together at run time could leave it without a chunk to load.
 */
export const SplashScreen = screen(() => import('./splash/splash_screen'))
/**
 * A module is evaluated once, and importing it again gives the same one. A variable at the top of
 * a page's module therefore outlives the page and is shared by its later openings.
 */
export const NavigatorApp = screen(() => import('./navigator/navigator_app'))

// The shell's pages; all but the first are for those who are logged in
export const HomeScreen = screen(() => import('./home/home_screen'))
/**
 * Wrapped on the spot, so this list has no unlocked name for the page. The chat list and the
 * host's posts below are done the same way.
 */
export const ServicesSellUserLockScreen = locked(screen(() => import('./shop/services_sell_user_screen')))
export const ChatListLockScreen = locked(screen(() => import('./chat/chat_list_screen')))
export const ProfileScreen = screen(() => import('./profile/profile_screen'))
/**
 * A second name for the page above, not a second page. It has to stand below `ProfileScreen`:
 * `locked` is called while this module is evaluated, and a `const` read before its own line
 * throws.
 */
export const ProfileLockScreen = locked(ProfileScreen)
export const HostPostLockScreen = locked(screen(() => import('./owner/host_post/host_post_screen')))
export const CustomerPostScreen = screen(() => import('./profile/customer_post/customer_post_screen'))
/**
 * Choosing between this name and the one above decides whether the opening passes through
 * `locked`, not which module is loaded.
 */
export const CustomerPostLockScreen = locked(CustomerPostScreen)

// Coming in
export const LoginScreen = screen(() => import('./login/login_screen'))
/**
 * Not the code page of the registration: this one belongs to the `login` folder,
 * `OtpRegisterScreen` to `register`.
 */
export const OtpSignUpScreen = screen(() => import('./login/otp_sign_up_screen'))
/**
 * Its `phone` is optional. Opened without one, the form starts with an empty number, because
 * `RegisterController` puts an empty text in its place.
 */
export const RegisterScreen = screen(() => import('./register/register_screen'))
/**
 * Needs the live `RegisterController` as its prop: name and number were typed into that object on
 * the page before, and the code is sent together with them.
 */
export const OtpRegisterScreen = screen(() => import('./register/otp_register_screen'))
/**
 * Registration ends here while `isHost` is still null or undefined and there is a token. With
 * `isHost` set, even to `false`, `openApp` is called instead.
 */
export const ChooseTypeUserScreen = screen(() => import('./choose_type_user/choose_type_user_screen'))
export const UpdatePhoneScreen = screen(() => import('./update_phone/update_phone_screen'))
export const ConfigUserScreen = screen(() => import('./config_user/config_user_screen'))

// Chat
export const ChatDetailScreen = screen(() => import('./chat/chat_detail_screen'))
/**
 * A single chat has both an open and a locked entry, unlike the list of chats above, which is
 * named only in its locked form.
 */
export const ChatDetailLockScreen = locked(ChatDetailScreen)

// Public lists of posts
export const FindRoomScreen = screen(() => import('./find_room/find_room/find_room_screen'))
export const ListFindRoomPostScreen = screen(() => import('./find_room/list_find_room_post/list_find_room_post_screen'))
export const ListPostRoommateScreen = screen(() => import('./find_room/list_post_roommate/list_post_roommate_screen'))
export const FindLocationScreen = screen(() => import('./find_room/find_location/find_location_screen'))
export const PersonalInformationScreen = screen(() => import('./find_room/personal_information/personal_information_screen'))

// One post, and what a renter does about it
export const RoomInformationScreen = screen(() => import('./find_room/room_information/room_information_screen'))
export const PostFindRoomScreen = screen(() => import('./find_room/post_find_room/post_find_room_screen'))
export const PostRoommateScreen = screen(() => import('./find_room/post_roommate/post_roommate_screen'))
/**
 * The renter's side of a reservation. `ReservationMotelHostScreen` and
 * `ReservationMotelAdminScreen` further down are modules of their own for the other two sides.
 */
export const ReservationMotelScreen = screen(() => import('./find_room/reservation_motel/reservation_motel_screen'))
export const ReportPostSCreen = screen(() => import('./find_room/report_post/report_post_screen'))

// From the home page
export const FindNowScreen = screen(() => import('./find_room/find_now/find_now_screen'))
export const NotificationScreen = screen(() => import('./notification/notification_screen'))
/**
 * Both names lead to one import function, so a move of the notification page changes a single
 * path, the one in `NotificationScreen`.
 */
export const NotificationLockScreen = locked(NotificationScreen)
export const WebViewScreen = screen(() => import('./web_view/web_view_screen'))

// A host's rooms, their posts, and what he charges for
export const MotelRoomManageScreen = screen(() => import('./owner/motel_room/motel_room_manage_screen'))
export const ListMotelRoomScreen = screen(() => import('./owner/motel_room/list_motel_room_screen'))
export const AddMotelRoomScreen = screen(() => import('./owner/motel_room/add_motel_room/add_motel_room_screen'))
export const AddUpdatePostManagementScreen = screen(
  () => import('./owner/post_management/add_update_post_management/add_update_post_management_screen'),
)
export const ServiceScreen = screen(() => import('./owner/service/service_screen'))

// A host's buildings, rooms and services, chosen for something else
export const ChooseTowerScreen = screen(() => import('./owner/motel_room/choose_tower/choose_tower_screen'))
export const ChooseRoomScreen = screen(() => import('./owner/choose_room/choose_room_screen'))
export const ChooseServiceScreen = screen(() => import('./owner/choose_service/choose_service_screen'))

// Renters and contracts
export const RenterDetailScreen = screen(() => import('./owner/renters/renter_detail_screen'))
/**
 * Loaded from `admin` although it stands among the renters' pages: the groups in this list follow
 * the subject, not the folders.
 */
export const AddRenterPotentialScreen = screen(() => import('./admin/potential_user/add_renter/add_renter_screen'))
export const RenterScreen = screen(() => import('./owner/renters/renter_screen'))
export const ContractScreen = screen(() => import('./owner/contract/contract_screen'))
/**
 * Contracts are shown by separate modules under `owner`, `profile` and `admin`: `ContractScreen`,
 * this one and `ContractAdminScreen`. A change to one page does not by itself reach the others.
 */
export const ContractUserScreen = screen(() => import('./profile/contract/contract_user_screen'))
export const AddContractScreen = screen(() => import('./owner/contract/add_contract_screen'))
export const AddRenterScreen = screen(() => import('./owner/contract/add_renter_screen'))
export const UpdateContractScreen = screen(() => import('./profile/contract/update_contract_screen'))
export const PotentialUserScreen = screen(() => import('./admin/potential_user/potential_user_screen'))
export const RenterManageAdminScreen = screen(() => import('./admin/renter_manage_admin/renter_manage_admin_screen'))
export const ChooseRenterScreen = screen(() => import('./owner/renters/choose_renter_screen'))

// A host's buildings, and who looks after their rooms
export const TowerScreen = screen(() => import('./owner/tower/tower_screen'))
export const AddTowerScreen = screen(() => import('./owner/tower/add_tower/add_tower_screen'))
export const TowerManagerScreen = screen(() => import('./owner/motel_manager/tower_manager_screen'))

// A host's room posts; their page also serves administrators
export const ListPostManagementScreen = screen(() => import('./owner/post_management/list_post_management_screen'))
/**
 * From here to the end of the group the modules lie under `admin/post`, while the list of posts
 * above lies under `owner`.
 */
export const PostAdminScreen = screen(() => import('./admin/post/post_admin_screen'))
export const FindRoomPostDetailAdminScreen = screen(() => import('./admin/post/find_room_post_detail_admin_screen'))
export const PostRoommateAdminDetailScreen = screen(() => import('./admin/post/post_roommate_admin_detail_screen'))
export const PostDetailsScreen = screen(() => import('./admin/post/post_details/post_details_screen'))

// What users send to administrators
export const ReportPostViolationScreen = screen(() => import('./admin/report_post_violation/report_post_violation_screen'))
export const FindFastMotelScreen = screen(() => import('./admin/find_fast_motel/find_fast_motel_screen'))
export const FindFastMotelDetailScreen = screen(() => import('./admin/find_fast_motel/find_fast_motel_detail_screen'))

// Help in development mode
export const NetworkLogScreen = screen(() => import('./network_log/network_log_screen'))

// Wallets, payouts and commissions
export const DepositWithdrawPage = screen(() => import('./profile/wallet/deposit_withdraw_page'))
/**
 * `e_wallet` and `wallet` are two folders: this page and the next come from the first,
 * `DepositWithdrawPage` and the withdrawal pages from the second.
 */
export const WithdrawalHistoriesScreen = screen(() => import('./profile/e_wallet/withdrawal_histories_screen'))
export const WalletHistoryScreen = screen(() => import('./profile/e_wallet/wallet_history_screen'))
/**
 * The ending of a name is no rule. This one, `BillDetails`, `UIManage` and others have neither
 * `Screen` nor `Page`, so a search by suffix passes over them.
 */
export const WalletAdminManagerReviewHistory = screen(() => import('./admin/money/wallet_admin_manager_review_history'))
export const AdminWithdrawalScreen = screen(() => import('./admin/money/admin_withdrawal_screen'))
/**
 * One word apart from `CommissionManageScreen`, which loads the host's page from
 * `owner/commission`. The detail pages of the two areas are named just as closely, so check which
 * one an import picks.
 */
export const CommissionManageAdminScreen = screen(() => import('./admin/money/commission_manage_admin_screen'))
export const CommissionPaymentScreen = screen(() => import('./admin/money/commission_payment_screen'))
export const WithdrawalDetailsScreen = screen(() => import('./admin/money/withdrawal_details_screen'))
export const CommissionDetailAdminScreen = screen(() => import('./admin/money/commission_detail_admin_screen'))
export const CommissionPaymentDetailScreen = screen(() => import('./admin/money/commission_payment_detail_screen'))

// Administrators: accounts
export const UserManageSceen = screen(() => import('./admin/users/user_manage_screen'))
export const UserDetailsScreen = screen(() => import('./admin/users/user_details/user_details_screen'))
export const UsersKycScreen = screen(() => import('./admin/users/user_kyc/users_kyc_screen'))
export const ReferralManageScreen = screen(() => import('./admin/referrals/referral_manage_screen'))
export const UserFilterScreen = screen(() => import('./admin/users/user_filter/user_filter_screen'))
export const ContractAdminScreen = screen(() => import('./admin/contract/contract_admin_screen'))
export const BillAdminScreen = screen(() => import('./admin/bill/bill_admin_screen'))

// Bills, problems and reservations, for hosts and renters
export const BillScreen = screen(() => import('./owner/bill/bill_screen'))
export const AddBillScreen = screen(() => import('./owner/bill/add_bill_screen'))
export const BillDetails = screen(() => import('./owner/bill/bill_details'))
/**
 * The renter's bills, from `profile/bill`. Hosts have theirs in `owner/bill`, administrators in
 * `admin/bill`, each with its own module.
 */
export const UserBillScreen = screen(() => import('./profile/bill/user_bill_screen'))
export const UserBillDetailsScreen = screen(() => import('./profile/bill/user_bill_details_screen'))
/**
 * Problems have a list and a page for adding under `owner`, and the same pair under `profile`; for
 * administrators there is just the list.
 */
export const ProblemOwnerScreen = screen(() => import('./owner/problem_owner/problem_owner_screen'))
export const AddProblemOwnerScreen = screen(() => import('./owner/problem_owner/add_problem_owner_screen'))
export const ProblemScreen = screen(() => import('./profile/problem/problem_screen'))
export const AddProblemScreen = screen(() => import('./profile/problem/add_problem_screen'))
export const ProblemAdminScreen = screen(() => import('./admin/problem/problem_admin_screen'))
export const ReservationMotelHostScreen = screen(() => import('./owner/reservation_motel/reservation_motel_host_screen'))
/**
 * The folder and the file put the same words in a different order, so neither part of this path
 * can be derived from the other.
 */
export const ReservationMotelAdminScreen = screen(() => import('./admin/reservation_admin_motel/reservation_motel_admin_screen'))
export const CommissionManageScreen = screen(() => import('./owner/commission/commission_manage_screen'))
export const CommissionDetailManageScreen = screen(() => import('./owner/commission/commission_detail_manage_screen'))

// Administrators: what others see and may do
export const UIManage = screen(() => import('./admin/ui_manage/ui_manage_screen'))
export const SupportScreen = screen(() => import('./admin/support/support_screen'))
export const DecentralizationScreen = screen(() => import('./admin/decentralization/decentralization_screen'))
export const ReportTotal = screen(() => import('./admin/report/report_total'))
/**
 * Comes from `owner/report`, though grouped with the administrators' pages; `ReportTotal` above
 * has its module under `admin`.
 */
export const ReportScreenManage = screen(() => import('./owner/report/report_screen_manage'))
export const AdminMotelScreen = screen(() => import('./admin/motel_room/admin_motel_screen'))
export const AdminMotelRoomScreen = screen(() => import('./admin/motel_room/admin_motel_room_screen'))
export const ChooseHostScreen = screen(() => import('./admin/chat_admin/choose_host_screen'))
/**
 * Its file has the same name as the one behind `NotificationScreen`. Only the folder tells the two
 * apart, and swapping them would still resolve.
 */
export const AdminNotificationScreen = screen(() => import('./admin/notification_admin/notification_screen'))
export const AdminContactScreen = screen(() => import('./admin/contact/admin_contact_screen'))

// The user's own account and posts
export const EditProfileUser = screen(() => import('./profile/edit_profile/edit_profile_user'))
export const HelpScreen = screen(() => import('./profile/help_post/help_screen'))
export const FavouriteScreen = screen(() => import('./profile/favourite_post/favourite_screen'))
/**
 * Find-room posts and roommate posts each have a list and a page for adding, in sibling folders;
 * the two pairs share no entry here.
 */
export const CustomerPostFindRoomScreen = screen(() => import('./profile/customer_post/find_room/customer_post_find_room_screen'))
export const AddCustomerPostFindRoomScreen = screen(
  () => import('./profile/customer_post/find_room/add_customer_post_find_room_screen'),
)
export const CustomerPostRoommateScreen = screen(() => import('./profile/customer_post/roommate/customer_post_roommate_screen'))
export const AddCustomerPostRoommateScreen = screen(
  () => import('./profile/customer_post/roommate/add_customer_post_roommate_screen'),
)

// The shop
export const ProductUserScreen = screen(() => import('./shop/product_user_screen'))
export const ProductUserDetailScreen = screen(() => import('./shop/product_user_detail_screen'))
/**
 * Buying at once goes past this page: `buyNow` opens `ConfirmImmediateScreen`, which it takes from
 * the shop's own `screens`.
 */
export const CartScreen = screen(() => import('./shop/cart/cart_screen'))
export const OrdersScreen = screen(() => import('./shop/orders/orders_screen'))
export const OrderHistoryDetailScreen = screen(() => import('./shop/orders/order_history_detail_screen'))
/**
 * Easily confused with `ServicesSellUserLockScreen`, which loads from `shop`. This one belongs to
 * `admin/shop`, as does the re-exported `ServicesSellDetailScreen`.
 */
export const ServicesSellScreen = screen(() => import('./admin/shop/categories/services_sell_screen'))
export const OrdersAdminScreen = screen(() => import('./admin/shop/orders/orders_admin_screen'))
/**
 * Has its own module, so a change to what `OrderHistoryDetailScreen` shows of an order must be
 * made here as well if both are to show it.
 */
export const OrderAdminHistoryDetailScreen = screen(() => import('./admin/shop/orders/order_admin_history_detail_screen'))

// Lists that their areas open; whoever has added something and heard nothing of it looks there
export { ServicesSellDetailScreen } from './admin/shop/screens'
export { CategoryScreen, HelpPostScreen } from './admin/support/screens'
export { BannerManageScreen, DiscoverItemScreen, DiscoverManageScreen } from './admin/ui_manage/screens'
export { ChooseBankPage } from './profile/wallet/screens'
