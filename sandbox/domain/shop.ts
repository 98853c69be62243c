/*
 * Runs a small shop: a catalogue open to everyone, a cart for members and upkeep for
 * administrators. Cart rows hold a product id and a quantity but no price, so showCart works out
 * the totals from the products at each read. Changes to the cart answer with the whole cart again.
 * Deletion guards these links: a category with products is kept, and a product takes its cart rows
 * along.
 */
import { accept, fields, need } from '../engine/fields'
import { refuse } from '../engine/refusal'
import { type Call, main, page, second } from '../engine/router'
import { admin, everyone, member, own } from '../engine/session'
import { type Row, store } from '../engine/store'

const productsOf = ({ query }: Pick<Call, 'query'>) => {
  const category = query.category_service_sell_ids
  return store.products.all(
    ({ category_service_sell_id }) => category === undefined || category_service_sell_id === Number(category),
  )
}
const activeCategories = () => store.categories.all(({ is_active }) => is_active).reverse()
main.get('user/community/category_service_sells', everyone, call => page(call, activeCategories()))
main.get('user/community/service_sells', everyone, call => page(call, productsOf(call)))
main.get('user/community/service_sells/{id}', everyone, ({ id }) => {
  const product = store.products.find(id)
  // Each opening of a product raises its count. The administrators' route to the same product
  // leaves it alone.
  product.view_count++
  return product
})

export const cartOf = (user: Row) => store.cartItems.all(({ user_id }) => user_id === user.id).reverse()
/**
 * The price is the product's present one, so a change of price shows in carts that are already
 * filled: 3 pieces at 50,000 make 150,000.
 */
const priceOf = (item: Row) => store.products.find(item.service_sell_id).price * item.quantity
function showCart(user: Row) {
  const items = cartOf(user)
  // Starting from 0 gives an empty cart a total of 0. With no shipping fee, the final total equals
  // the one before discount.
  const total = items.reduce((sum, item) => sum + priceOf(item), 0)
  return {
    total_before_discount: total,
    total_shipping_fee: 0,
    total_final: total,
    cart_items: items.map(item => {
      const service_sell = store.products.find(item.service_sell_id)
      return { ...item, item_price: service_sell.price, service_sell }
    }),
  }
}
/**
 * Both ends, 1 and 1000, are allowed. A missing quantity fails the comparisons and is refused too.
 */
export const countOf = (quantity: number) => (quantity >= 1 && quantity <= 1000 ? quantity : refuse('Số lượng không hợp lệ'))
const cartFields = fields({ int: 'cart_item_id service_sell_id quantity' })
main.get('user/community/cart_service_sells', member, ({ user }) => showCart(user))
main.post('user/community/cart_service_sells', member, ({ user, body }) => {
  const { service_sell_id, quantity = 1 } = accept(body, cartFields)
  // The result is not used; the lookup comes before anything is stored because priceOf needs a
  // product behind each cart row.
  store.products.find(service_sell_id)
  const known = cartOf(user).find(item => item.service_sell_id === service_sell_id)
  // The inner check covers the added amount, so a negative number cannot lower the quantity. The
  // outer one covers the sum: 600 in the cart and 500 more make 1100, which is refused.
  const total = countOf(countOf(quantity) + (known?.quantity ?? 0))
  if (known) known.quantity = total
  else store.cartItems.add({ user_id: user.id, service_sell_id, quantity })
  return showCart(user)
})
main.put('user/community/cart_service_sells', member, ({ user, body }) => {
  const { cart_item_id, quantity } = accept(body, cartFields)
  const item = own(store.cartItems, cart_item_id, user)
  // Zero takes the item out of the cart. It has to be tested first, since countOf would refuse it.
  if (quantity === 0) store.cartItems.remove(item)
  else item.quantity = countOf(quantity)
  return showCart(user)
})

const keeper = admin('manage_service_sell')
const categoryFields = fields({ text: 'name image', bool: 'is_active' })
main.get('admin/category_service_sells', keeper, call => page(call, store.categories.all().reverse()))
main.get('admin/category_service_sells/{id}', keeper, ({ id }) => store.categories.find(id))
main.post('admin/category_service_sells', keeper, ({ body }) => {
  const values = accept(body, categoryFields)
  need(values, { name: 'Chưa nhập tên danh mục' })
  return store.categories.add({ is_active: true, ...values })
})
main.put('admin/category_service_sells/{id}', keeper, ({ id, body }) =>
  store.categories.set(store.categories.find(id), accept(body, categoryFields)),
)
main.delete('admin/category_service_sells/{id}', keeper, ({ id }) => {
  // Products refer to their category by id, so one that is in use cannot go.
  if (store.products.first(({ category_service_sell_id }) => category_service_sell_id === id)) refuse('Danh mục đang có sản phẩm')
  store.categories.remove(store.categories.find(id))
})

const productFields = fields({
  text: 'name service_sell_icon description',
  money: 'price',
  texts: 'images',
  int: 'status category_service_sell_id',
})
second.get('admin/service_sells', keeper, call => page(call, productsOf(call)))
main.get('admin/service_sells/{id}', keeper, ({ id }) => store.products.find(id))
main.post('admin/service_sells', keeper, ({ body }) => {
  const values = accept(body, productFields)
  need(values, { name: 'Chưa nhập tên sản phẩm', price: 'Chưa nhập giá', category_service_sell_id: 'Chưa chọn danh mục' })
  store.categories.find(values.category_service_sell_id)
  return store.products.add({ images: [], status: 0, sold: 0, view_count: 0, ...values })
})
main.put('admin/service_sells/{id}', keeper, ({ id, body }) =>
  store.products.set(store.products.find(id), accept(body, productFields)),
)
main.delete('admin/service_sells/{id}', keeper, ({ id }) => {
  const product = store.products.find(id)
  // Cart rows go before their product; left behind, they would make showCart look up a product
  // that is gone.
  for (const item of store.cartItems.all(({ service_sell_id }) => service_sell_id === id)) store.cartItems.remove(item)
  store.products.remove(product)
})
