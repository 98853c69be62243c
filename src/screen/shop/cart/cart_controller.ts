import { makeAutoObservable, observable } from 'mobx'
import { LostReply } from '~/data/remote/failure'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { EasyDebounce } from '~/kit/navigator/easy_debounce'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { Cart } from '~/model/cart'
import { CartItem } from '~/model/cart_item'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { ConfirmScreen } from '../screens'
import { whenAdded } from './add_item_to_cart'

/** What was still to be sent when the cart was last left: whoever opens it again at once must see it. */
let leftOver: Promise<unknown> = Promise.resolve()

const countOf = ({ quantity }: CartItem) => quantity ?? 1

/** The cart as its user wants it. The back-end hears of it once the taps pause, and answers each change with the whole cart. */
export class CartController {
  /** As the back-end last gave it. */
  readonly cart = new RemoteRecord(async () => {
    await Promise.all([whenAdded(), leftOver])
    const reply = await ServiceSellRepository.getCartInfo()
    DataAppController.getBadge()
    return reply
  })
  /** How many pieces are wanted, by the line's id; 0 removes it. */
  private readonly wanted = observable.map<number, number>()
  private readonly pause = new EasyDebounce()
  private sending?: Promise<boolean>

  constructor(private readonly route: Pick<Route, 'life'>) {
    makeAutoObservable<this, 'wanted' | 'pause' | 'sending' | 'route'>(
      this,
      { wanted: false, pause: false, sending: false, route: false },
      { autoBind: true },
    )
    this.cart.load()
    route.life.onEnd(() => {
      leftOver = this.send()
    })
  }

  get lines() {
    const items = this.cart.value?.cartItems ?? []
    return items
      .map(item => ({ item, quantity: this.wanted.get(item.id!) ?? countOf(item) }))
      .filter(({ quantity }) => quantity > 0)
  }
  change({ id }: CartItem, quantity: number) {
    this.wanted.set(id!, quantity)
    this.pause.debounce(300, () => this.send())
  }

  /** The totals of the checkout are the back-end's: it must know every change first. */
  async order() {
    const isAllSent = await this.send()
    if (this.route.life.isOver) return
    if (!this.lines.length) LumoAlert.showError('Bạn chưa có sản phẩm nào trong giỏ hàng')
    else if (isAllSent) this.cart.refreshAfter(Navigator.push(ConfirmScreen, { cart: this.cart.value! }))
  }

  /** Line by line; says whether the back-end now knows all that is wanted. */
  private send() {
    this.pause.cancel()
    this.sending ??= this.sendAll().finally(() => {
      this.sending = undefined
    })
    return this.sending
  }
  private async sendAll() {
    /** A number that the back-end does not take holds up its own line only. */
    const refused = new Map<number, number>()
    const next = () =>
      this.cart.value?.cartItems?.find(({ id }) => this.wanted.has(id!) && this.wanted.get(id!) !== refused.get(id!))
    for (let line = next(); line; line = next()) {
      const quantity = this.wanted.get(line.id!)!
      try {
        this.take(line, quantity, await this.put(line, quantity))
      } catch (error) {
        LumoAlert.showToastMiddle((error as Error).message)
        if (error instanceof LostReply) return false
        refused.set(line.id!, quantity)
      }
    }
    return !refused.size
  }
  private async put({ id }: CartItem, quantity: number) {
    try {
      const { data } = await ServiceSellRepository.updateItemToCart({ record: CartItem({ id, quantity }) })
      if (!data) throw new Error('Có lỗi xảy ra')
      return data
    } catch (error) {
      // It may have arrived all the same, now or at an earlier try.
      const { data } = await ServiceSellRepository.getCartInfo().catch(() => ({ data: null }))
      const line = data?.cartItems?.find(line => line.id === id)
      if (!data || (line && countOf(line) !== quantity)) throw error
      if (!line && quantity) LumoAlert.showToastMiddle((error as Error).message) // the shop has taken it away
      return data
    }
  }
  private take({ id }: CartItem, quantity: number, cart: Cart) {
    this.cart.receive(cart)
    if (this.wanted.get(id!) === quantity) this.wanted.delete(id!) // else it was changed again meanwhile
    DataAppController.getBadge()
  }
}
