/*
 * A floating button that unfolds into ways of contact: a phone call, two outside services and a
 * form. The fixed list `ways` describes them, and the component only keeps whether they are
 * unfolded. Account details come from HomeController when a way is tapped.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { MdOutlineReadMore, MdPhone } from 'react-icons/md'
import { HomeController } from '~/components/home_content/home_controller'
import { openWebPage } from '~/components/web_page/open_web_page'
import { Navigator } from '~/kit/navigator/navigator'
import { Floating } from '~/kit/scaffold/scaffold'
import { openAddress } from '~/platform/other_apps'
import { FindNowScreen } from '~/screen/screens'
import { Call } from '~/utils/call'
import styles from './contact_button.module.css'

/**
 * A function, because `ways` is built when the module loads, before the home data is there.
 * Reading the contacts here on each tap gives the current ones.
 */
const contact = () => HomeController.homeApp.adminContacts
const launchZaloURL = (account: string) => openAddress(import.meta.env.VITE_ZALO_CHAT + account)

/**
 * Labels serve as React keys too, so they must stay distinct. Their order is the order on screen.
 */
const ways = [
  { label: 'Gọi điện', icon: <MdPhone />, open: () => Call.call(contact()?.phoneNumber ?? '') },
  {
    label: 'Facebook',
    icon: <img src="/assets/icon/facebook.png" alt="" />,
    open: () => openWebPage(contact()?.facebook ?? ''),
  },
  { label: 'Zalo', icon: <img src="/assets/icon/zalo.png" alt="" />, open: () => launchZaloURL(contact()?.zalo ?? '') },
  { label: 'Để lại thông tin', icon: <i className={styles.form} />, open: () => Navigator.push(FindNowScreen) },
]

/** The ways to reach the people behind the app, which unfold above the button. */
export const ContactButton = observer(() => {
  const [isOpen, setOpen] = useState(false)
  // Everything that folds or unfolds the dial goes through here: the main button, a tap outside,
  // and the choice of a way.
  const turn = (open: boolean) => {
    console.log(open ? 'OPENING DIAL' : 'DIAL CLOSED')
    setOpen(open)
  }
  // Stands after useState, since hooks must run on every render. As an observer the button appears
  // by itself when loading ends.
  if (HomeController.isLoading) return null
  return (
    <>
      {isOpen && <button type="button" className={styles.outside} aria-label="Đóng" onClick={() => turn(false)} />}
      <Floating>
        <div className={styles.dial}>
          {isOpen &&
            ways.map(({ label, icon, open }) => (
              <button
                type="button"
                key={label}
                className={styles.way}
                onContextMenu={() => console.log('FIRST CHILD LONG PRESS')}
                onClick={() => {
                  // Folded before the way opens, so that the dial is not still unfolded when the
                  // user comes back to this screen.
                  turn(false)
                  open()
                }}
              >
                <span>{label}</span>
                {icon}
              </button>
            ))}
          <button
            type="button"
            className={styles.button}
            aria-label="Liên hệ"
            aria-expanded={isOpen}
            onClick={() => turn(!isOpen)}
          >
            {isOpen ? <MdOutlineReadMore /> : <MdPhone />}
          </button>
        </div>
      </Floating>
    </>
  )
})
