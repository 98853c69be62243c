/*
 * Declares the calls of the service shop: browsing categories and services, filling a cart,
 * placing orders and following them up. The cart's calls share one path and differ in how they are
 * sent, and each reads the whole cart back. Orders are addressed by `orderCode`, not by an id.
 */
import { orderStatus } from '~/const/status'
import { LumoService } from '~/data/remote/clients'
import { dataOf, pageOf } from '~/data/remote/reply'
import { AllAddressOrderRes, AllCategoryRes, InfoOrderReq } from '~/data/remote/response_request/shop'
import { fixed, whole } from '~/data/remote/rest_client'
import { Cart } from '~/model/cart'
import { CartItem } from '~/model/cart_item'
import { Order } from '~/model/order'
import { required } from '~/model/record'
import { ServiceSell } from '~/model/service_sell'

/**
 * An order code is escaped in the path, so `SO 1/2?` travels as `SO%201%2F2%3F` and its slash does
 * not split the path. `getAllAddressOrder` takes no page from the caller: its function supplies 1
 * each time. `updateStatusOrder` has a fixed body, so whatever its name suggests, it can only
 * cancel; another status needs an entry of its own.
 */
export const ServiceSellRepository = {
  getAllCategory: LumoService.get('user/community/category_service_sells', AllCategoryRes, 'page'),
  getAllServiceSellUser: LumoService.get('user/community/service_sells', pageOf(ServiceSell), 'page categoryServiceSellIds'),
  getServiceSellUser: LumoService.get('user/community/service_sells/{id}', dataOf(ServiceSell)),
  getCartInfo: LumoService.get('user/community/cart_service_sells', dataOf(Cart)),
  addItemToCart: LumoService.repeatable('user/community/cart_service_sells', dataOf(Cart), whole(CartItem)),
  updateItemToCart: LumoService.put('user/community/cart_service_sells', dataOf(Cart), whole(CartItem)),
  getAllAddressOrder: LumoService.get('user/community/address_additions', AllAddressOrderRes, { page: () => 1 }),
  order: LumoService.post('user/community/order_service_sells/send', dataOf(required(Order)), whole(InfoOrderReq)),
  orderImmediate: LumoService.post(
    'user/community/order_service_sells/send_immediate',
    dataOf(required(Order)),
    whole(InfoOrderReq),
  ),
  getAllOrder: LumoService.get('user/community/order_service_sells', pageOf(Order), 'page search orderStatus'),
  getOneOrder: LumoService.get('user/community/order_service_sells/{orderCode}', dataOf(Order)),
  reOrder: LumoService.post('user/community/order_service_sells/{orderCode}/reorder', dataOf(Order)),
  updateStatusOrder: LumoService.put(
    'user/community/order_service_sells/{orderCode}',
    dataOf(Order),
    fixed({ order_status: orderStatus.cancelled }),
  ),
}
