/*
 * Decides what a tapped notification opens. A table maps each event type to a small function that
 * turns the notification's reference into a screen with its props, or into nothing when the
 * reference does not fit. The lookup itself has no side effects, so it can be tested alone; the
 * navigator then pushes the result, or refreshes the conversation if that very one is already on
 * top. Unknown types and events with nothing to see end quietly without navigation.
 */
import { Navigator, type Screen } from '~/kit/navigator/navigator'
import type { NotificationUser } from '~/model/notification_user'
import { User } from '~/model/user'
import {
  AddContractScreen,
  AddProblemOwnerScreen,
  AddProblemScreen,
  BillDetails,
  BillScreen,
  ChatDetailScreen,
  CommissionDetailAdminScreen,
  CommissionDetailManageScreen,
  CommissionPaymentDetailScreen,
  DepositWithdrawPage,
  FindFastMotelDetailScreen,
  FindRoomPostDetailAdminScreen,
  ListPostManagementScreen,
  OrderAdminHistoryDetailScreen,
  OrderHistoryDetailScreen,
  PostDetailsScreen,
  PostRoommateAdminDetailScreen,
  PotentialUserScreen,
  ReportPostViolationScreen,
  ReservationMotelHostScreen,
  RoomInformationScreen,
  TowerScreen,
  UpdateContractScreen,
  UserBillDetailsScreen,
  UsersKycScreen,
  WalletAdminManagerReviewHistory,
  WalletHistoryScreen,
  WithdrawalDetailsScreen,
} from '~/screen/screens'
import { live } from '../live'

/**
 * Spread into the arguments of Navigator.push, so the order of screen and props matters.
 */
type Target = [screen: Screen<any>, props?: object]
/** Turns the reference of a notification into what it opens: nothing when the reference is of the wrong kind. */
type Opens = (reference: string) => Target | undefined

/**
 * Ignores the reference, so the screen opens even when the notification carries none. The same
 * props object is handed out each time.
 */
const list =
  <P extends object>(screen: Screen<P>, props?: P): Opens =>
  () => [screen, props]
/**
 * Only a reference made of digits alone passes: '57' becomes the number 57, while '', '-3' and
 * '12abc' give undefined. Without the test, Number('') would be 0 and open a record with that id.
 */
const record =
  <P extends object>(screen: Screen<P>, props: (id: number) => P): Opens =>
  reference =>
    /^\d+$/.test(reference) ? [screen, props(Number(reference))] : undefined
/**
 * For screens that need nothing but the record's id, under that very name.
 */
const detail = (screen: Screen<{ id: number }>) => record(screen, id => ({ id }))

/**
 * Contract events differ in the screen they open, and the two screens take the number under
 * different names: '12' becomes id 12 here and contractId 12 in the next one.
 */
const tenantContract = detail(UpdateContractScreen)
const hostContract = record(AddContractScreen, contractId => ({ contractId }))
/**
 * Order codes such as 'DH-2031' are not numbers, so the text goes on unchanged and only an empty
 * one is refused.
 */
const order: Opens = orderCode => (orderCode ? [OrderHistoryDetailScreen, { orderCode }] : undefined)

/** Every event that the back-end tells a user about; null where nothing is to be seen. */
const targets: Record<string, Opens | null> = {
  POST_APPROVED: list(ListPostManagementScreen, { initTab: 1 }),
  CONFIRM_CONTRACT: tenantContract,
  POST_CANCEL: list(ListPostManagementScreen, { initTab: 2 }),
  POST_APPROVED_AND_VERIFIED: record(RoomInformationScreen, id => ({ id, hideBottomBar: true })),
  NEW_CONTRACT: tenantContract,
  NEW_REPORT_PROBLEM: detail(AddProblemOwnerScreen),
  REPORT_PROBLEM_DONE: record(AddProblemScreen, problemId => ({ problemId })),
  CONTRACT_HAS_CHANGED: tenantContract,
  NEW_BILL: detail(UserBillDetailsScreen),
  NEW_MO_POST: detail(PostDetailsScreen),
  CONFIRM_CONTRACT_AND_DEPOSIT_PAID: hostContract,
  UNCONFIRMED_CONTRACT_BY_HOST: tenantContract,
  TERMINATION_CONTRACT: tenantContract,
  CONTRACT_IS_ABOUT_TO_EXPIRE: tenantContract,
  CONTRACT_IS_ABOUT_TO_EXPIRE_MANAGE: hostContract,
  CONTRACT_EXPIRED_MANAGE: hostContract,
  CONTRACT_EXPIRED: tenantContract,
  BILL_HAS_PAID: detail(BillDetails),
  BILL_HAS_PAID_WAIT_HOST_CONFIRM: detail(BillDetails),
  BILL_CANCEL_BY_RENTER: detail(BillDetails),
  RENTER_CONFIRMED: null,
  BILL_NEED_PAID: detail(UserBillDetailsScreen),
  ORDER_SUCCESS: order,
  NEW_MESSAGE: record(ChatDetailScreen, id => ({ user: User({ id }) })),
  NEW_ORDER: detail(OrderAdminHistoryDetailScreen),
  CANCEL_ORDER: order,
  ORDER_SHIPPING: order,
  NEW_REQUEST_WITHDRAWAL: detail(WithdrawalDetailsScreen),
  APPROVED_REQUEST_WITHDRAWAL: list(WalletHistoryScreen),
  BALANCE_CHANGE: list(WalletHistoryScreen),
  NEW_RESERVATION: list(ReservationMotelHostScreen),
  NEW_FIND_FAST_MOTEL: detail(FindFastMotelDetailScreen),
  NEW_REPORT_VIOLATION: list(ReportPostViolationScreen),
  PAYMENT_COLLABORATOR_MANAGE: detail(CommissionDetailManageScreen),
  CONFIRMED_COMMISSION_COLLABORATOR_FOR_HOST: detail(CommissionDetailManageScreen),
  CONFIRM_COMMISSION_PAYMENT_HOST_FOR_ADMIN: detail(CommissionDetailAdminScreen),
  CONFIRM_COMMISSION_COLLABORATOR_FOR_ADMIN: detail(CommissionPaymentDetailScreen),
  NEW_MO_POST_FIND_MOTEL: detail(FindRoomPostDetailAdminScreen),
  MO_POST_FIND_MOTEL_CANCELLED: detail(FindRoomPostDetailAdminScreen),
  NEW_MO_POST_ROOMMATE: detail(PostRoommateAdminDetailScreen),
  MO_POST_ROOMMATE_CANCELLED: detail(PostRoommateAdminDetailScreen),
  NEW_CUSTOMER_POTENTIAL: list(PotentialUserScreen),
  ADD_ROLE_MANAGE_TOWER: list(TowerScreen),
  EXTEND_BILL: list(BillScreen),
  MY_WALLET: list(DepositWithdrawPage),
  WALLET_MANAGE: list(WalletAdminManagerReviewHistory, { initialIndex: 1 }),
  KYC_MANAGE: list(UsersKycScreen),
  PAYMENT_DATE_MOTEL_IS_COMING: null,
  MATURITY_MOTEL: null,
  UNCONFIRMED_BILL_BY_HOST: null,
}

/**
 * Needs only the type and the reference, both of which may be null. Undefined means that there is
 * nothing to open.
 */
export function targetOf({ type, referencesValue }: Pick<NotificationUser, 'type' | 'referencesValue'>) {
  // The own-key test keeps a type like 'toString' from reaching an inherited function. A null type
  // becomes '', which is no key of the table, and a null entry stops at the optional call. A
  // missing reference arrives as '', which the digit test and the order code check refuse, but
  // plain lists accept.
  return Object.hasOwn(targets, type ?? '') ? targets[type!]?.(referencesValue ?? '') : undefined
}

/** The phone slept over a conversation, and wakes up by a tap on what came in it. */
const isOpen = ([screen, props]: Target) =>
  screen === ChatDetailScreen &&
  Navigator.stack.at(-1)?.target === screen &&
  live.chat?.userId === (props as { user: User }).user.id

export const NotificationNavigator = {
  /** Opens what a notification is about, on top of everything. */
  navigator(notification: NotificationUser) {
    console.log(`type ${notification.type}`)
    const target = targetOf(notification)
    // Pushing here would lay a second copy of the same conversation over the first. With the chat
    // of user 57 on top, a NEW_MESSAGE with reference '57' only reloads it; one with '58' opens a
    // new page.
    if (target && isOpen(target)) live.chat?.refresh()
    else if (target) Navigator.push(...target)
  },
}
