import { type Row, store } from '../engine/store'
import { ago } from './random'

/** A shop order, a bank account and a commission on its way, so that every money list has something to show. */
export function seedMoney(renter: Row, host: Row, referrer: Row) {
  store.banks.add({
    user_id: renter.id,
    bank_account_holder_name: 'LE HOANG NAM',
    bank_account_number: '19036688990011',
    bank_code: 'TCB',
  })
  for (const [type, amount, trading_content, days] of [
    [1, 15_000_000, 'Nạp tiền NAP000000', 40],
    [2, 3_200_000, 'Hoá đơn tháng trước', 20],
  ] as const) {
    const side = type === 1 ? { to_user_id: renter.id } : { from_user_id: renter.id }
    const moved = { user_id: renter.id, ...side, type, amount, trading_content, type_coin: 1, status: 2, created_at: ago(days) }
    const made = store.transactions.add(moved)
    made.trading_code = `GD${String(made.id).padStart(6, '0')}`
  }

  const [product] = store.products.all()
  store.orders.add({
    user_id: renter.id,
    order_code: 'DH000001',
    order_status: 3,
    payment_status: 0,
    name: renter.name,
    phone_number: renter.phone_number,
    province: 1,
    district: 5,
    wards: 166,
    province_name: 'Hà Nội',
    district_name: 'Quận Cầu Giấy',
    wards_name: 'Phường Dịch Vọng',
    address_detail: 'Số 5, ngõ 20 Nguyễn Phong Sắc',
    lines: [{ service_sell_id: product!.id, quantity: 1, price: product!.price }],
    total_before_discount: product!.price,
    total_shipping_fee: 0,
    total_final: product!.price,
    created_at: ago(2),
  })

  renter.referral_code = referrer.self_referral_code
  referrer.e_wallet = 850_000
  const [post] = store.posts.all(({ user_id, motel_id }) => user_id === host.id && motel_id !== null)
  const [contract] = store.contracts.all(({ renter_ids }) => renter_ids.length > 0)
  for (const status of [2, 3, 0]) {
    store.commissions.add({
      user_id: referrer.id,
      user_referral_id: renter.id,
      host_id: host.id,
      contract_id: contract!.id,
      motel_id: contract!.motel_id,
      mo_post_id: post!.id,
      money_commission_admin: 400_000,
      money_commission_user: 200_000,
      images_host_paid: status === 0 ? [] : contract!.images,
      status,
      status_commission_collaborator: 0,
      created_at: ago(30 - status),
    })
  }
  const people = { user_referral_id: referrer.id, user_referred_id: renter.id, type_money_from: 0 }
  store.walletHistory.add({
    user_id: referrer.id,
    e_wallet_collaborator_id: referrer.id,
    title: 'Hoa hồng giới thiệu',
    description: '',
    balance_origin: 0,
    money_change: 850_000,
    account_balance_changed: 850_000,
    take_out_money: false,
    ...people,
    created_at: ago(12),
  })
  store.payouts.add({ user_id: referrer.id, amount_money: 300_000, status: 0, created_at: ago(1) })
}
