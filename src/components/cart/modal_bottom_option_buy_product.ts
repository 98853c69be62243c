/*
 * Opens the sheet where one chooses how many pieces to buy; the dynamic import loads its code
 * separately from its callers.
 */
import { Navigator, sheet } from '~/kit/navigator/navigator'
import type { ServiceSell } from '~/model/service_sell'

const OptionBuySheet = sheet(() => import('./option_buy_service_sell'))

export const ModalBottomOptionBuyProduct = {
  showModelOption: (onBuy: (quantity: number, product: ServiceSell) => void, serviceSell: ServiceSell) =>
    Navigator.push(OptionBuySheet, { serviceSell, onBuy }),
}
