import { MdCampaign } from 'react-icons/md'
import { IconLine } from '~/kit/scaffold/card_parts'
import type { MotelPost } from '~/model/motel_post'
import styles from './post_line.module.css'

interface PostLineProps {
  label: string
  post: MotelPost | null
  onPressed: () => void
}

/** The post that a request is about; a tap on its title opens it. */
export const PostLine = ({ label, post, onPressed }: PostLineProps) => (
  <IconLine icon={<MdCampaign />}>
    <button type="button" className={styles.post} onClick={onPressed}>
      {label}
      {post?.title ?? '...'}
    </button>
  </IconLine>
)
