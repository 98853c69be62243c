/*
 * Supplies the building blocks for the profile menus of the different roles: the type of an entry,
 * a helper that turns a screen into a press handler, and the parts that draw menus, totals and
 * shortcuts. Roles pass in static arrays, and the live counts and permissions are read from
 * DataAppController while drawing. That is why entries hold names of counts and rights instead of
 * values.
 */
import { observer } from 'mobx-react-lite'
import { Navigator, type Screen } from '~/kit/navigator/navigator'
import { useCode } from '~/kit/navigator/use_code'
import { Row } from '~/kit/scaffold/row'
import { Card } from '~/kit/scaffold/section'
import type { Badge } from '~/model/badge'
import type { Decentralization } from '~/model/decentralization'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { DecentralizationWidget } from '~/session/permission/decentralization_widget'
import { askToLogOut } from './account_actions'
import styles from './menu.module.css'

/**
 * The names of those fields of T whose type fits V. For { a: number; b: string } and number it
 * gives 'a', since b maps to never and drops out of the union.
 */
type KeyOf<T, V> = { [K in keyof T]: T[K] extends V ? K : never }[keyof T]
/**
 * Limits totals and badges to numeric fields, so a misspelt or textual field fails to compile.
 */
type Count = KeyOf<Badge, number | null>

export interface Entry {
  label: string
  /** Its picture among the assets. */
  icon: string
  /**
   * Takes no arguments, so what the screen needs must already be bound, as `to` does.
   */
  open: () => void
  /** What waits there. */
  badge?: Count | 'sumBadge'
  /** What an administrator's role must allow. */
  right?: KeyOf<Decentralization, boolean | null>
}

/**
 * The props may be left out only if an empty object would satisfy the screen. NoInfer makes the
 * screen alone decide what P is, so wrong props are an error instead of widening the type.
 */
export const to =
  <P extends object>(screen: Screen<P>, ...props: {} extends P ? [props?: NoInfer<P>] : [props: NoInfer<P>]) =>
  () => {
    Navigator.push(screen, ...props)
  }

/**
 * Kept here so that the menus of several roles can end with the same entry.
 */
export const logOut: Entry = { label: 'Đăng xuất', icon: 'icon_host/dang-xuat', open: askToLogOut }

/** An administrator without a role may use everything. */
export const isAllowed = (right: Entry['right'], role?: Decentralization | null) => !right || !role || role[right] === true

export const Menu = ({ entries, first }: { entries: Entry[]; first: Screen<any> }) => {
  useCode(first) // the screens of one role come in one file
  return (
    <Card flush>
      {entries.map(entry => (
        <div key={entry.label} className={styles.entry}>
          <OptionProfile entry={entry} />
        </div>
      ))}
    </Card>
  )
}

const OptionProfile = observer(({ entry: { label, icon, open, badge, right } }: { entry: Entry }) => {
  // Stays undefined for an entry without a badge. 'sumBadge' is a separate total on the
  // controller, not a field of the badge, and so needs its own branch. Below, 0 and null show
  // nothing, while 3 shows as (3).
  const count = badge && (badge === 'sumBadge' ? DataAppController.sumBadge : DataAppController.badge[badge])
  const title = (
    <span className={styles.label}>
      {label}
      {!!count && <span className={styles.count}>({count})</span>}
    </span>
  )
  // An entry without a right passes for everybody. With one, a role must hold exactly true, so
  // null refuses; a current user who has not loaded yet has no role and passes.
  return (
    <DecentralizationWidget
      isAllowed={isAllowed(right, DataAppController.badge.currentUser?.systemPermission)}
      child={<Row icon={<img src={`/assets/${icon}.png`} width={28} height={28} alt="" />} title={title} onPressed={open} />}
    />
  )
})

/** Two to a line. */
export const Totals = observer(({ counts }: { counts: [label: string, count: Count][] }) => (
  <Card flush>
    <dl className={styles.totals}>
      {counts.map(([label, count]) => (
        <div key={count}>
          <dt>{label}</dt>
          <dd>{DataAppController.badge[count]}</dd>
        </div>
      ))}
    </dl>
  </Card>
))

/** Three to a line. */
export const QuickActions = ({ entries }: { entries: Entry[] }) => (
  <Card flush>
    <div className={styles.actions}>
      {entries.map(({ label, icon, open }) => (
        <button type="button" key={label} onClick={open}>
          <img src={`/assets/${icon}.png`} width={40} height={40} alt="" />
          {label}
        </button>
      ))}
    </div>
  </Card>
)
