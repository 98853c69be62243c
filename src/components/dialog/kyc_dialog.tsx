import type { Gives } from '~/components/navigator/navigator'
import { useRoute } from '~/components/navigator/navigator_view'
import { openWebPage } from '~/screen/web_view/open_web_page'
import { AgreeActions } from './agree_actions'
import styles from './dialog.module.css'
import { DialogFrame } from './dialog_frame'

const policy = () => openWebPage(new URL('chinh-sach-bao-mat', new URL(import.meta.env.VITE_WEB_SITE, location.href)).href)

/** Asks for consent before the wallet is activated. */
export default function KycDialog(_: Gives<boolean>) {
  const route = useRoute()
  return (
    <DialogFrame centred actions={<AgreeActions onAgree={() => route.close(true)} />}>
      <p>Để kích hoạt ví Dovrik bạn cần đầy đủ và chính xác thông tin cá nhân.</p>
      <p>
        Bạn có đồng ý với{' '}
        <button type="button" className={styles.link} onClick={policy}>
          Chính sách bảo mật
        </button>{' '}
        của Stavira không?
      </p>
    </DialogFrame>
  )
}
