import { observer } from 'mobx-react-lite'
import type { PagedList } from '~/components/list/paged_list'
import { PostItem } from '~/components/post_item/post_item'
import { Section } from '~/components/scaffold/section'
import type { MotelPost } from '~/model/motel_post'
import styles from './similar_posts.module.css'

/** Other rooms, to be pushed sideways; nothing where there are none. */
export const SimilarPosts = observer(({ list }: { list: PagedList<MotelPost> }) =>
  list.rows.length ? (
    <Section title="Bài đăng liên quan">
      <div className={styles.posts}>
        {list.rows.map(post => (
          <PostItem key={post.id} post={post} narrow />
        ))}
      </div>
    </Section>
  ) : null,
)
