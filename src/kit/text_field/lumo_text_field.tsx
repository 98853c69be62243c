import { MdCalendarMonth } from 'react-icons/md'
import { Field, type FieldProps } from './field'
import styles from './field.module.css'

/** Short settings and admin forms. */
export const LumoTextField = (props: FieldProps) => <Field {...props} look={styles.soft} />

/** The shop's forms: a coloured label over a line. */
export const LumoTextFieldColor = (props: FieldProps) => <Field {...props} look={styles.color} />

/** Most forms. Fields that follow each other are parted by a thin line. */
export const LumoTextFieldNoBorder = (props: FieldProps) => <Field {...props} look={styles.plain} />

/** Big and framed: the one thing that a screen asks for. */
export const OutlinedTextField = (props: FieldProps) => <Field {...props} look={styles.outlined} />

/** The bare input of a row that draws its own icon or frame. */
export const RiceTextField = (props: FieldProps) => <Field {...props} look={styles.bare} />

/** A date or a month: a tap opens its picker. */
export const InfoInputTextField = (props: FieldProps) => (
  <Field maxLines={1} {...props} look={styles.box} icon={<MdCalendarMonth className={styles.icon} />} />
)
