/*
 * Lays out the body of the home page: the discover row, the blocks of rooms the back-end composed,
 * then the posts of people looking for a room or a roommate. Everything is read from the home
 * controller during the render, so a new answer redraws the whole. The first room block is
 * rendered directly, while what follows is handed to `Later`. Missing lists count as empty, and a
 * "more" button stands only under a list that has something in it.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdExplore, MdGroups, MdNewReleases, MdPersonSearch, MdStar } from 'react-icons/md'
import { HomeController } from '~/components/home_content/home_controller'
import { ItemFindRoomPost, PostFindRoomItem, PostItem, PostItemHot } from '~/components/post_item/post_item'
import { TextButton } from '~/kit/button/lumo_button'
import { Later } from '~/kit/loading/later'
import { LumoLoadingWidget } from '~/kit/loading/loading_widget'
import { Navigator } from '~/kit/navigator/navigator'
import type { Layout } from '~/model/home_app'
import { FindRoomScreen, ListFindRoomPostScreen, ListPostRoommateScreen } from '~/screen/screens'
import { Discover } from './discover'
import styles from './feed.module.css'

/** What the back-end has chosen for the province. */
export const Feed = observer(() => {
  // Has to be read inside the observed render: these reads are what subscribes the feed to the
  // controller.
  const { homeApp, chosenDiscover, isOutdated } = HomeController
  const wanted = homeApp.moPostFindMotels ?? []
  const shared = homeApp.moPostFindRoommates ?? []
  // With three layouts, `first` is the one at 0 and `others` are 1 and 2; with none, `first` is
  // undefined and `others` is empty, and both draw nothing. The index is the key only where a
  // title is missing, so the titles within one answer have to differ.
  const [first, ...others] = (homeApp.layouts ?? []).map((layout, at) => <RoomPosts key={layout.title ?? at} layout={layout} />)
  return (
    <>
      <Block>
        <Title icon={<MdExplore />}>Khám phá</Title>
        <div className={styles.row}>
          {chosenDiscover.listDiscoverItem?.map(item => (
            <Discover key={item.id} item={item} />
          ))}
        </div>
      </Block>
      {(isOutdated || !homeApp.layouts) && <Retry />}
      <div className={styles.posts} data-outdated={isOutdated || undefined}>
        {first}
        <Later>
          {others}
          <Block>
            <Title icon={<MdPersonSearch />}>Bài đăng tìm phòng</Title>
            <div className={styles.column}>
              {wanted.map(post => (
                <ItemFindRoomPost key={post.id} post={post} />
              ))}
            </div>
            {wanted.length > 0 && (
              <More onPressed={() => Navigator.push(ListFindRoomPostScreen, { province: HomeController.area })} />
            )}
          </Block>
          <Block>
            <Title icon={<MdGroups />}>Bài đăng ở ghép</Title>
            <div className={styles.row}>
              {shared.map(post => (
                <div key={post.id} className={styles.tile}>
                  <PostFindRoomItem post={post} />
                </div>
              ))}
              {shared.length > 0 && (
                <More
                  onPressed={() => Navigator.push(ListPostRoommateScreen, { province: HomeController.area, newestFirst: true })}
                />
              )}
            </div>
          </Block>
        </Later>
      </div>
    </>
  )
})

/** Where the posts of the chosen province have not arrived; a pull does the same. */
const Retry = observer(() => (
  <div className={styles.more}>
    {HomeController.isLoading ? (
      <LumoLoadingWidget size={48} />
    ) : (
      <TextButton text="Thử lại" onPressed={() => HomeController.getAllHomeApp()} />
    )}
  </div>
))

/** Its title is a code: it decides the look, and only the newest rooms go on in the search. */
function RoomPosts({ layout: { title, list } }: { layout: Layout }) {
  // An empty or missing list leaves the block without a title and without a button.
  const posts = list ?? []
  // Compared letter by letter. 'Bài viết nổi bật' gives the star, the column and the hot items;
  // 'Bài đăng mới' gives the grid and the way to the search; any other title, null included, gives
  // the grid under the heading 'Phòng mới đăng' with no button.
  const isFeatured = title === 'Bài viết nổi bật'
  return (
    <Block>
      {posts.length > 0 && (
        <Title icon={isFeatured ? <MdStar /> : <MdNewReleases />}>{isFeatured ? 'Bài viết nổi bật' : 'Phòng mới đăng'}</Title>
      )}
      <div className={isFeatured ? styles.column : styles.grid}>
        {posts.map(post => (isFeatured ? <PostItemHot key={post.id} post={post} /> : <PostItem key={post.id} post={post} />))}
      </div>
      {title === 'Bài đăng mới' && posts.length > 0 && (
        <More onPressed={() => Navigator.push(FindRoomScreen, { province: HomeController.area, newestFirst: true })} />
      )}
    </Block>
  )
}

/**
 * Exported because the skeleton wraps its placeholders in the same section, which keeps the
 * spacing equal when the real feed takes over.
 */
export const Block = ({ children }: { children: ReactNode }) => <section className={styles.block}>{children}</section>
const Title = ({ icon, children }: { icon: ReactNode; children: string }) => (
  <h2 className={styles.title}>
    {icon}
    {children}
  </h2>
)
/**
 * Makes no check of its own: each caller leaves it out while its list is empty.
 */
const More = ({ onPressed }: { onPressed: () => void }) => (
  <div className={styles.more}>
    <TextButton text="Xem thêm >>" onPressed={onPressed} />
  </div>
)
