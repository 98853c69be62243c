import { observer } from 'mobx-react-lite'
import { PostItem } from '~/components/post_item/post_item'
import { TextButton } from '~/kit/button/lumo_button'
import type { PagedList } from '~/kit/list/paged_list'
import { Section } from '~/kit/scaffold/section'
import type { MotelPost } from '~/model/motel_post'
import styles from './similar_posts.module.css'

/** Other rooms, to be pushed sideways; nothing where there are none. */
export const SimilarPosts = observer(({ list }: { list: PagedList<MotelPost> }) =>
  list.rows.length || list.hasFailed ? (
    <Section title="Bài đăng liên quan">
      {list.hasFailed && <TextButton text="Thử lại" onPressed={() => list.retry()} />}
      <div className={styles.posts}>
        {list.rows.map(post => (
          <PostItem key={post.id} post={post} narrow />
        ))}
      </div>
    </Section>
  ) : null,
)
