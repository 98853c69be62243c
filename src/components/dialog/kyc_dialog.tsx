/*
 * Asks for consent and closes with true once it is given. Opening the policy does not close the
 * question.
 */
import { openWebPage } from '~/components/web_page/open_web_page'
import { AgreeActions } from '~/kit/dialog/agree_actions'
import styles from '~/kit/dialog/dialog.module.css'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'

/**
 * Relative addresses resolve against the current page, and the ending slash matters: "/web/" leads
 * to "/web/chinh-sach-bao-mat", but "/web" loses its last segment and leads to
 * "/chinh-sach-bao-mat".
 */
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
