/*
 * Draws two wallet buttons for a profile header: one sums up both kinds of coins, the other starts
 * the activation. Neither holds state; amounts and taps come from the caller.
 */
import { ImageAssets } from '~/utils/image_assets'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './wallet_entry.module.css'

/** What is in the wallet, on the coloured ground of a header. */
export const SummaryTile = (props: { silverAmount: number; goldAmount: number; onTap: () => void }) => (
  <button type="button" className={styles.summary} onClick={props.onTap}>
    <Line picture={ImageAssets.dovrik}>Ví Dovrik</Line>
    <Line picture={ImageAssets.goldCoin}>{LumoStringUtils.convertToMoney(props.goldAmount)} Xu vàng</Line>
    <Line picture={ImageAssets.silverCoin}>{LumoStringUtils.convertToMoney(props.silverAmount)} Xu bạc</Line>
  </button>
)

/**
 * `SummaryTile` above may use this `const` because it reads it only when it renders, after the
 * module has been evaluated. The empty `alt` makes screen readers pass over the picture, whose
 * text stands beside it.
 */
const Line = ({ picture, children }: { picture: string; children: React.ReactNode }) => (
  <span>
    <img src={picture} width={31} height={31} alt="" />
    {children}
  </span>
)

/** Leads to the identity check that activates the wallet. */
export const ActivedButton = ({ onTap }: { onTap: () => void }) => (
  <button
    type="button"
    className={styles.activate}
    style={{ backgroundImage: `url(${ImageAssets.curvedButton})` }}
    onClick={onTap}
  >
    Kích hoạt Ví
  </button>
)
