import { Navigator } from '~/kit/navigator/navigator'
import type { ServiceSell } from '~/model/service_sell'
import { OptionBuySheet } from '~/screen/screens'

export const ModalBottomOptionBuyProduct = {
  showModelOption: (onBuy: (quantity: number, product: ServiceSell) => void, serviceSell: ServiceSell) =>
    Navigator.push(OptionBuySheet, { serviceSell, onBuy }),
}
