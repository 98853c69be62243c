import { Added } from '~/data/remote/once'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'

/** For whatever orders something. It looks at orders in every state: a lost one may have been confirmed by now. */
export const ownOrders = () => new Added(() => ServiceSellRepository.getAllOrder({ page: 1, search: '' }))
