/*
 * Draws the same example posts in each form of tile and as managed entries, so that the forms can
 * be compared with full and with sparse data. The posts of renters are made here, from values of
 * the first example.
 */
import { Card, Section } from '~/kit/scaffold/section'
import { PostFindRoom } from '~/model/post_find_room'
import { PostRoommate } from '~/model/post_roommate'
import { posts } from './examples'
import { ManagedFindRoomPost, ManagedPost, ManagedRoommatePost } from './managed_post'
import { PostFindRoomItem, PostItem, PostItemChat, PostItemHot } from './post_item'

/**
 * These fields feed both renters' posts below, so the first example has to keep them filled.
 */
const { id, title, images, money, capacity, sex, provinceName, districtName } = posts[0]!
/**
 * The cast holds because the first example sets its images to a list of strings.
 */
const roommate = PostRoommate({ id, title, images: images as string[], money, capacity, sex, provinceName, districtName })

/**
 * `minmax(0, 1fr)` lets a column shrink below its content, so a long title can't widen it.
 */
export default () => (
  <>
    <div style={{ display: 'grid', gridTemplateColumns: 'repeat(2, minmax(0, 1fr))', gap: 8, padding: 12 }}>
      {posts.map(post => (
        <PostItem key={post.id} post={post} />
      ))}
      <PostFindRoomItem post={roommate} />
    </div>
    <div style={{ display: 'flex', gap: 8, padding: 12, overflow: 'auto' }}>
      {posts.map(post => (
        <PostItem key={post.id} post={post} narrow />
      ))}
    </div>
    <Section title="PostItemHot">
      {posts.map(post => (
        <PostItemHot key={post.id} post={post} />
      ))}
    </Section>
    <Section title="PostItemChat">
      {posts.map(post => (
        <PostItemChat key={post.id} post={post} />
      ))}
    </Section>
    {posts.map(post => (
      <Card key={post.id}>
        <ManagedPost post={post} hasHost />
      </Card>
    ))}
    <Card>
      <ManagedRoommatePost post={roommate} />
    </Card>
    <Card>
      <ManagedFindRoomPost post={PostFindRoom({ title, capacity, sex, provinceName, moneyFrom: 1.5e6, moneyTo: 3e6 })} />
    </Card>
  </>
)
