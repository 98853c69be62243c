/*
 * Draws a file as a sign beside its name and size; the name and size are also used by the picture
 * message, for pictures too narrow or too wide.
 */
import { MdOutlineInsertDriveFile } from 'react-icons/md'
import type { FileContent } from './chat_message'
import styles from './message.module.css'

const units = ['B', 'kB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB']
export function formatBytes(bytes: number) {
  if (bytes < 1) return '0 B'
  // The power of 1024 picks the unit: for 245000 it is about 1.79, so unit 1 and "239.26 kB".
  const unit = Math.floor(Math.log(bytes) / Math.log(1024))
  return `${(bytes / 1024 ** unit).toFixed(2)} ${units[unit]}`
}

/** What a file is called, and how large it is. */
export const FileFacts = ({ name, size }: { name?: string; size?: number }) => (
  <span className={styles.facts}>
    {name}
    <small>{formatBytes(Math.trunc(size ?? 0))}</small>
  </span>
)

export const FileMessage = ({ name, size, isLoading }: FileContent) => (
  <div className={styles.file} role="group" aria-label="File">
    <span className={styles.sign} data-busy={isLoading || undefined}>
      <MdOutlineInsertDriveFile />
    </span>
    <FileFacts name={name} size={size} />
  </div>
)
