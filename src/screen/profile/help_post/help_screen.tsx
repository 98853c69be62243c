/*
 * Lists help posts under one tab per category, with a search and a contact panel at the bottom.
 * The categories are loaded first, and the tabs are derived from them; until there is at least one
 * category, a plain page stands in for the list. The controller keeps both the categories and the
 * list, so the list outlives the switch between the two pages.
 */
import { observer } from 'mobx-react-lite'
import { HomeController } from '~/components/home_content/home_controller'
import { PictureEntry } from '~/components/picture_entry/picture_entry'
import { firstPage } from '~/data/remote/reply'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { LumoButtonSizeChild, TextButton } from '~/kit/button/lumo_button'
import { EmptyView } from '~/kit/empty/empty_view'
import { StatusList } from '~/kit/list/status_list'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { HelpPostData } from '~/model/help_post'
import { Call } from '~/utils/call'
import { HelpPostDetailsScreen } from '../screens'
import styles from './help_screen.module.css'

/**
 * The category record and the post list refer to each other only inside functions, so the order of
 * the two fields does not matter when they are created.
 */
class HelpController {
  readonly listCategory = new RemoteRecord(async () => {
    if (this.listHelpPost.pages.hasFailed) this.listHelpPost.refresh() // whoever tries again means both
    // Only the first page of categories is asked for, so the tabs cover no more than that page
    // holds.
    return firstPage(await UserManageRepository.getAllCategoryHelpPost({ page: 1, search: '' }))
  })
  /**
   * It gets a function, not a fixed request, so it can see the tabs that appear once the
   * categories have arrived.
   */
  readonly listHelpPost = new StatusList<HelpPostData>(() => this.request)

  constructor() {
    this.listCategory.load()
  }
  /**
   * Worked out anew from the categories. With none loaded there is just the tab for everything,
   * which sends no filter; with ids 3 and 5 there are three tabs, and the last two send
   * typeCategory 3 and 5.
   */
  get request() {
    const categories = this.listCategory.value ?? []
    return {
      load: UserManageRepository.getAllHelpPost,
      query: { search: '' },
      tabs: [
        { label: 'Tất cả', send: {} },
        ...categories.map(({ id, title }) => ({ label: title ?? '', send: { typeCategory: id } })),
      ],
    }
  }
}

/** What the administrators have written for those who need help. */
export default observer(function HelpScreen() {
  const { listCategory, listHelpPost, request } = useController(() => new HelpController())
  // Covers loading, failure and an empty reply alike. The empty text is the page's body, so it is
  // for a record that has arrived without categories.
  if (!listCategory.value?.length)
    return (
      <RecordPage title="Hỗ trợ" record={listCategory} bottom={<Contact />}>
        {() => <EmptyView text="Chưa có bài hỗ trợ" />}
      </RecordPage>
    )
  // The request is spread here and also given to listHelpPost, so the tabs that are drawn and the
  // ones that are loaded come from the same getter. The list is passed in rather than made by the
  // component, which lets the controller refresh it.
  return (
    <StatusTabList
      {...request}
      list={listHelpPost}
      title="Hỗ trợ"
      searchInBar
      searchHidesTabs
      shape="pictures"
      empty="Chưa có bài hỗ trợ"
      card={({ helpPost, categoryHelpPost }) => (
        <PictureEntry src={helpPost?.imageUrl} title={helpPost?.title}>
          <p>{categoryHelpPost?.title}</p>
          <p>{helpPost?.summary}</p>
        </PictureEntry>
      )}
      open={({ id }) => Navigator.push(HelpPostDetailsScreen, { id: id! })}
      isKept
      bottom={() => <Contact />}
    />
  )
})

const Contact = observer(() => {
  // Shared by both buttons, so they do the same. The number is looked up at the press, not when
  // the panel is drawn, and so is the latest one known.
  const call = () => Call.call(HomeController.homeApp.adminContacts?.phoneNumber ?? '')
  return (
    <div className={styles.contact}>
      <img src="/assets/icon_admin/trong-muc-trung-tam-tro-giup.png" alt="" />
      <div>
        <p>Cần hỗ trợ thêm ?</p>
        <LumoButtonSizeChild text="Trò chuyện ngay" width={160} onPressed={call} />
        <TextButton text="Hoặc gọi đến STAVIRA" onPressed={call} />
      </div>
    </div>
  )
})
