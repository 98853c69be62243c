import { observer } from 'mobx-react-lite'
import { PostItem } from '~/components/post_item/post_item'
import { TextButton } from '~/kit/button/lumo_button'
import type { PagedList } from '~/kit/list/paged_list'
import { Section } from '~/kit/scaffold/section'
import type { MotelPost } from '~/model/motel_post'
import styles from './similar_posts.module.css'

/** Nothing where there are none. */
export const SimilarPosts = observer(({ list }: { list: PagedList<MotelPost> }) =>
  list.rows.length || list.hasFailed ? (
    <Section title="Bài đăng liên quan" isBeside>
      {list.hasFailed && <TextButton text="Thử lại" onPressed={() => list.retry()} />}
      <PostStrip posts={list.rows} />
    </Section>
  ) : null,
)

/** Posts side by side, to be pushed sideways. */
export const PostStrip = ({ posts }: { posts: MotelPost[] }) => (
  <div className={styles.posts}>
    {posts.map(post => (
      <PostItem key={post.id} post={post} narrow />
    ))}
  </div>
)
