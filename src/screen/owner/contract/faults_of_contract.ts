import { compareStructural } from 'mobx'
import { representativeOf } from '~/components/contract/representative'
import { chargedBy } from '~/const/service'
import type { Fault } from '~/kit/text_field/faults'
import type { Contract } from '~/model/contract'
import type { Service } from '~/model/service'

const isUnread = ({ typeUnit, oldQuantity }: Service) => typeUnit === chargedBy.meter && oldQuantity === null

/** What is still missing, in the order in which it is told. No meter may be unread where the services are others than the stored ones, as after a move. */
export function faultsOf(contract: Contract, stored: Contract | null): Fault[] {
  const { paymentSpace, images, rentFrom, rentTo, payStart, money, depositMoney, motelId, moServices } = contract
  // Else the first bill would charge all that the meter has ever counted.
  const meters = (!compareStructural(moServices, stored?.moServices) && moServices) || []
  return [
    !representativeOf(contract) && ['Chưa chọn người đại diện', 'listRenter'],
    !paymentSpace && ['Chưa chọn kỳ hạn thanh toán', 'paymentSpace'],
    !images?.length && ['Chưa chọn ảnh', 'images'],
    !rentFrom && ['Chưa nhập thời hạn', 'rentFrom'],
    !rentTo && ['Chưa nhập thời hạn', 'rentTo'],
    !payStart && ['Chưa nhập ngày bắt đầu tính tiền', 'payStart'],
    money === null && ['Chưa nhập tiền phòng', 'money'],
    depositMoney === null && ['Chưa nhập tiền cọc', 'depositMoney'],
    !motelId && ['Chưa chọn phòng', 'motelId'],
    ...meters.map(
      (service, at): Fault => isUnread(service) && [`Chưa nhập chỉ số ${service.serviceName ?? ''} hiện tại`, `moServices ${at}`],
    ),
  ]
}
