/*
 * Shows a request for withdrawal with its state, amount and days, and the name of who asked where
 * `hasName` is set. `WithdrawalCard` ends with `WithdrawalDays`, which is exported so that the
 * days can also stand alone.
 */
import { withdrawalStatus } from '~/const/status'
import { CardHead, MoneyLine } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import type { RequestWithdrawals } from '~/model/request_withdrawals'
import { LumoDateUtils } from '~/utils/lumo_date_utils'

/**
 * Keeps both days in the same format mode.
 */
const day = (date: RequestWithdrawals['createdAt']) => LumoDateUtils.getDDMMYY(date, 'as received')

/** A collaborator asks for their commissions. `hasName`: it stands among those of others. */
export const WithdrawalCard = ({ request, hasName }: { request: RequestWithdrawals; hasName?: boolean }) => (
  <>
    <CardHead
      title="Trạng thái yêu cầu : "
      state={withdrawalStatus.label(request.status)}
      tone={withdrawalStatus.tone(request.status)}
    />
    {hasName && <LabelValue label="Tên người yêu cầu :" value={request.user?.name ?? 'Chưa có tên'} />}
    <MoneyLine label="Số tiền yêu cầu thanh toán :" money={request.amountMoney} total />
    <WithdrawalDays request={request} />
  </>
)

/**
 * The day of approval appears only once the request has one; the day of the request has its line
 * regardless.
 */
export const WithdrawalDays = ({ request }: { request: RequestWithdrawals }) => (
  <>
    <LabelValue label="Ngày yêu cầu :" value={day(request.createdAt)} />
    {request.dateWithdrawalApproved && <LabelValue label="Ngày xác nhận :" value={day(request.dateWithdrawalApproved)} />}
  </>
)
