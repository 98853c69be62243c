/*
 * Lays out the outcome of a money transfer: a picture, a title, the facts, an optional note and
 * one button. It holds no state and decides nothing; the caller supplies the texts and what the
 * button does. The bee image is passed to the stylesheet as a custom property, which React's style
 * type doesn't know, hence the cast.
 */
import type { ReactNode } from 'react'
import { LumoButtonFullParent } from '~/kit/button/lumo_button'
import { LabelValue } from '~/kit/scaffold/row'
import { ImageAssets } from '~/utils/image_assets'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './result_page.module.css'

interface ResultPageProps {
  picture: string
  title: string
  service: string
  /**
   * Null is shown as 0 VNĐ.
   */
  amount: number | null
  /**
   * Already formatted by the caller; it is printed as given.
   */
  time: string
  code: string | null
  note?: ReactNode
  button: string
  onDone: () => void
}

/** What became of money that went into the wallet, or out of it. */
export const ResultPage = (props: ResultPageProps) => (
  <main className={styles.page} style={{ '--bee': `url(${ImageAssets.logoBee})` } as React.CSSProperties}>
    <img src={props.picture} alt="" />
    <h1>{props.title}</h1>
    <div className={styles.facts}>
      <LabelValue label="Dịch vụ" value={props.service} />
      <LabelValue label="Số tiền" value={`${LumoStringUtils.convertToMoney(props.amount ?? 0)} VNĐ`} strong />
      <LabelValue label="Thời gian thực hiện" value={props.time} />
      <LabelValue label="Mã giao dịch" value={props.code} />
    </div>
    {props.note && <p className={styles.note}>{props.note}</p>}
    <LumoButtonFullParent text={props.button} onPressed={props.onDone} />
  </main>
)
