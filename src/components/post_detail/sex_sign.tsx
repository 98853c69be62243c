import { MdFemale, MdMale } from 'react-icons/md'
import styles from './parts.module.css'

/** 0 for both, 1 for men; everyone else is a woman. */
export const SexSign = ({ sex }: { sex: number | null }) => (
  <span className={styles.sex} aria-hidden>
    {(sex === 0 || sex === 1) && <MdMale />}
    {sex !== 1 && <MdFemale />}
  </span>
)
