/*
 * Tells the user that the payment went through and leads on to NavigatorApp by a single button.
 */
import { LumoButtonSizeChild } from '~/kit/button/lumo_button'
import { Navigator } from '~/kit/navigator/navigator'
import { NavigatorApp } from '~/screen/screens'
import { ImageAssets } from '~/utils/image_assets'
import styles from './payment_successful_screen.module.css'

/**
 * Has to stay the default export, since `walletPayment` loads this module by a dynamic import.
 */
export default function PaymentSuccessfulScreen() {
  return (
    <main className={styles.page}>
      <img src={ImageAssets.paymentSuccessful} alt="" />
      <h1>Yayy~ Bạn đã thanh toán thành công rồi, hãy chờ chủ nhà xác nhận nha ~</h1>
      <LumoButtonSizeChild text="Hoàn tất" onPressed={() => Navigator.replaceAll(NavigatorApp)} />
    </main>
  )
}
