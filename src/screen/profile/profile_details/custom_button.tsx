import styles from './profile_details.module.css'

interface CustomButtonProps {
  title: string
  color: string
  height: number
  radius: number
  isLoading: boolean
  onPressed: () => void
}

/** The wallet's button, as wide as its place. While it waits, taps do nothing. */
export const CustomButton = ({ title, color, height, radius, isLoading, onPressed }: CustomButtonProps) => (
  <button
    type="button"
    className={styles.custom}
    style={{ minHeight: height, borderRadius: radius, background: color }}
    aria-label={title}
    aria-busy={isLoading}
    onClick={isLoading ? undefined : onPressed}
  >
    {isLoading ? <i className={styles.spinner} /> : title}
  </button>
)
