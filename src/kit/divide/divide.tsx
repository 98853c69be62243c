/*
 * Draws a plain horizontal rule, styled by the line class.
 */
import styles from './divide.module.css'

export const LumoDivide = () => <hr className={styles.line} />
