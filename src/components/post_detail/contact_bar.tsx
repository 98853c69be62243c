/*
 * Offers chat, reservation, call and report below a post. Calls and reports pass through `forUser`
 * first, while chat and reservation go straight to the callbacks of the page. Until the post is
 * here, the disabled fieldset blocks all its buttons at once.
 */
import type { ReactNode } from 'react'
import { MdOutlineChat, MdOutlinePhone, MdOutlineReport, MdOutlineShield } from 'react-icons/md'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { HomeController } from '~/components/home_content/home_controller'
import { Navigator } from '~/kit/navigator/navigator'
import type { SharedLink } from '~/platform/links'
import { ReportPostSCreen } from '~/screen/screens'
import { forUser } from '~/session/for_user'
import { Call } from '~/utils/call'
import styles from './contact_bar.module.css'

interface ContactBarProps {
  kind: SharedLink['kind']
  id: number
  /** Before it is here there is nobody to call. */
  post: { phoneNumber: string | null } | null
  onChat: () => void
  /**
   * Without it the button "Giữ chỗ" is left out.
   */
  onReserve?: () => void
  /** The dialler has been opened. */
  onCalled: () => void
}

/** What a reader may do about a post; calls and reports are for those who are logged in. */
export function ContactBar({ kind, id, post, onChat, onReserve, onCalled }: ContactBarProps) {
  const call = () => {
    // The empty string stands in for a post that is here but has no number.
    Call.call(post?.phoneNumber ?? '')
    onCalled()
  }
  const report = async () => {
    // Read at the tap, so it is the hotline known by then.
    const hotline = HomeController.homeApp.adminContacts?.phoneNumber
    // 0 opens the report form for this post and 1 calls the hotline; with another answer nothing
    // more happens.
    const choice = await LumoDialogApp.showDialogReport(hotline)
    if (choice === 0) Navigator.push(ReportPostSCreen, { kind, id })
    if (choice === 1) Call.call(hotline ?? '')
  }
  return (
    <fieldset className={styles.bar} disabled={!post}>
      <Action icon={<MdOutlineChat />} label="Chat" isFirst onPressed={onChat} />
      {onReserve && <Action icon={<MdOutlineShield />} label="Giữ chỗ" onPressed={onReserve} />}
      <Action icon={<MdOutlinePhone />} label="Gọi" onPressed={() => forUser(call)} />
      <Action icon={<MdOutlineReport />} label="Báo cáo" onPressed={() => forUser(report)} />
    </fieldset>
  )
}

/**
 * `type="button"` keeps a tap from submitting a form around the bar.
 */
const Action = (props: { icon: ReactNode; label: string; isFirst?: boolean; onPressed: () => void }) => (
  <button type="button" className={styles.action} data-first={props.isFirst} onClick={props.onPressed}>
    {props.icon}
    {props.label}
  </button>
)
