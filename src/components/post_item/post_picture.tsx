import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdFavorite, MdVisibility } from 'react-icons/md'
import { NetworkImage } from '~/kit/image/network_image'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { hasHeart } from './hearts'
import styles from './post_picture.module.css'

interface PictureProps {
  post: {
    id?: number | null
    images: string[] | null
    adminVerified: boolean | null
    totalViews?: number | null
    isFavorite?: boolean | null
    hostRank?: number | null
  }
  /** Width by height. */
  ratio?: number
  /** Small marks, and none for the views. */
  isSmall?: boolean
  /** Tells everyone how often it was looked at, not only administrators. */
  hasViews?: boolean
  /** Lies across the picture. */
  children?: ReactNode
}

/** The first picture of a post, with what speaks for the post on it. */
export const PostPicture = observer(({ post, ratio = 1, isSmall, hasViews, children }: PictureProps) => (
  <span className={styles.picture} data-small={isSmall} data-empty={!post.images?.[0]}>
    <NetworkImage src={post.images?.[0]} ratio={ratio} radius="var(--radius)" reduce />
    {hasHeart(post) && <MdFavorite className={styles.heart} role="img" aria-label="Yêu thích" />}
    {post.adminVerified && <img className={styles.shield} src="/assets/icon_service/shield.svg" alt="Đã xác thực" />}
    {!isSmall && !!post.totalViews && (hasViews || DataAppController.user.isAdmin) && (
      <span className={styles.views} data-beside>
        {post.totalViews} <MdVisibility />
      </span>
    )}
    {post.hostRank === 1 && <img className={styles.reward} src="/assets/reward.svg" alt="Uy tín" />}
    {post.hostRank === 2 && <img className={styles.vip} src="/assets/vip.png" alt="VIP" />}
    {children}
  </span>
))
