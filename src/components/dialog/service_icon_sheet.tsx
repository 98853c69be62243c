/*
 * Shows the service icons as a grid of buttons and closes with the path of the one tapped.
 */
import { iconService } from '~/const/service'
import styles from '~/kit/dialog/dialog.module.css'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'

/**
 * Matched to `iconService` by position, so both must keep the same order: 'Nước' names the fourth
 * path. The images have an empty alt, which leaves these as the buttons' names.
 */
const names = ['Điện', 'Bảo vệ', 'Gửi xe', 'Nước', 'Thang máy', 'Ra vào vân tay', 'Vệ sinh', 'Internet']

/** Gives the path under which the service keeps its icon. */
export default function ServiceIconSheet(_: Gives<string>) {
  const route = useRoute()
  return (
    <DialogFrame title="Chọn Icon dịch vụ" centred>
      <div className={styles.icons}>
        {iconService.map((path, at) => (
          <button type="button" key={path} aria-label={names[at]} onClick={() => route.close(path)}>
            <img src={`/${path}`} width={40} height={40} alt="" />
          </button>
        ))}
      </div>
    </DialogFrame>
  )
}
