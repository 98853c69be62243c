/*
 * Draws one bank as a line: icon, short name and full name, then whatever the caller adds below or
 * at the end. With a null bank those three stay empty.
 */
import type { ReactNode } from 'react'
import { NetworkImage } from '~/kit/image/network_image'
import type { BankDataInfo } from '~/model/bank_data_info'
import styles from './bank_line.module.css'

export const BankLine = ({ bank, end, children }: { bank: BankDataInfo | null; end?: ReactNode; children?: ReactNode }) => (
  <div className={styles.line}>
    <NetworkImage src={bank?.bankIcon} width={40} height={40} radius="var(--radius-small)" />
    <div>
      <b>{bank?.bankShortName}</b>
      <small>{bank?.bankFullName}</small>
      {children}
    </div>
    {end}
  </div>
)
