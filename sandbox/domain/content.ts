/*
 * Registers the routes for what administrators write and the public reads of the configuration and
 * the help centre. For banners, discover areas, their items and help categories, one helper
 * registers the create and change routes and hands back a remover, which the delete route then
 * calls. Contacts and configuration are tables of a single record, written by replacing its
 * values. Help posts have routes of their own, because their defaults and their visibility to
 * users follow different rules. The routes come into being when the module is loaded.
 */
import { accept, type Fields, fields, need } from '../engine/fields'
import { refuse } from '../engine/refusal'
import { main, page } from '../engine/router'
import { admin, everyone } from '../engine/session'
import { type Row, store, type Table, type Values } from '../engine/store'
import { showDiscover } from './home'
import { matcher, withPlaceNames } from './listing'
import { districts } from './places'

/** What administrators write: the home screen, the contact card, the configuration and the help centre. */

const inOrder = (table: Table, fits?: (row: Row) => boolean) => table.all(fits).reverse()
/**
 * Gives null rather than undefined while nothing has been written yet.
 */
const only = (table: Table) => table.first(() => true) ?? null
/**
 * The first save adds the record and later ones change that same record, so saving through here
 * never makes a second one.
 */
const setOnly = (table: Table, values: Values) => {
  const known = only(table)
  return known ? table.set(known, values) : table.add(values)
}

interface Edited {
  table: Table
  path: string
  right: string
  allowed: Fields
  needed: Record<string, string>
  check?: (values: Values) => void
  show?: (row: Row) => unknown
  /** What the reply to a new one holds, where that is not the record. */
  added?: () => unknown
}
/**
 * Registers POST on the path and PUT on the path with an id, both behind the same right. Reading
 * and deleting stay with the caller, who gets the remover as the return value and has to put it
 * behind a right of its own.
 */
function editing({ table, path, right, allowed, needed, check, show = row => row, added }: Edited) {
  const values = (body: Values, known?: Row) => {
    // The accepted values are laid over the stored record, so what follows judges the record as it
    // would be after the change. A banner whose title alone is sent still passes the check for its
    // image, because the stored image_url counts.
    const whole = { ...known, ...withPlaceNames(accept(body, allowed)) }
    need(whole, needed)
    check?.(whole)
    return whole
  }
  main.post(path, admin(right), ({ body }) => {
    const row = table.add(values(body))
    return added ? added() : show(row)
  })
  main.put(`${path}/{id}`, admin(right), ({ id, body }) => {
    const row = table.find(id)
    return show(table.set(row, values(body, row)))
  })
  return (ids: unknown) => {
    if (!Array.isArray(ids)) refuse('Chưa chọn mục cần xoá')
    // Looks up the whole list before the first removal, so an id that cannot be found stops the
    // request while the table is still untouched.
    const rows = ids.map(id => table.find(id))
    for (const row of rows) table.remove(row)
    return rows
  }
}

const removeBanners = editing({
  table: store.banners,
  path: 'admin/banners',
  right: 'setting_banner',
  allowed: fields({ text: 'image_url title action_link' }),
  needed: { image_url: 'Chưa có ảnh' },
  // Creating a banner answers with the full list, in the same order as the GET route below.
  added: () => inOrder(store.banners),
})
main.get('admin/banners', admin('setting_banner'), () => inOrder(store.banners))
main.get('admin/banners/{id}', admin('setting_banner'), ({ id }) => store.banners.find(id))
// The remover returns the removed rows; void keeps them out of the reply.
main.delete('admin/banners', admin('setting_banner'), ({ body }) => void removeBanners(body.list_id_banner))

const removeDiscovers = editing({
  table: store.discovers,
  path: 'admin/admin_discovers',
  right: 'setting_banner',
  allowed: fields({ text: 'image content', int: 'province' }),
  needed: { province: 'Chưa chọn Tỉnh/Thành phố' },
  show: showDiscover,
})
main.get('admin/admin_discovers', admin('setting_banner'), () => inOrder(store.discovers).map(showDiscover))
main.delete('admin/admin_discovers', admin('setting_banner'), ({ body }) => {
  // Items point to their area by admin_discover_id, so they go with it. An item left behind could
  // no longer be edited, as its check looks the area up.
  const areas = removeDiscovers(body.list_id_discover_ui).map(({ id }) => id)
  for (const item of store.discoverItems.all(({ admin_discover_id }) => areas.includes(admin_discover_id)))
    store.discoverItems.remove(item)
})

const removeItems = editing({
  table: store.discoverItems,
  path: 'admin/admin_discover_items',
  right: 'setting_banner',
  allowed: fields({ text: 'image content', int: 'admin_discover_id district' }),
  needed: { admin_discover_id: 'Chưa chọn khu vực', district: 'Chưa chọn Quận/Huyện' },
  // An item's district has to lie in the province of its area: an area with province 1 takes
  // districts whose parent is 1. Since the merged record is checked, moving an item to an area of
  // another province is refused too, unless a fitting district comes along.
  check({ admin_discover_id, district }) {
    const { province } = store.discovers.find(admin_discover_id)
    if (districts.get(district)?.parent !== province) refuse('Quận/Huyện không thuộc khu vực này')
  },
})
// Without admin_discover_id in the query the comparison is with NaN, which equals nothing, so the
// list is empty rather than complete.
main.get('admin/admin_discover_items', admin('setting_banner'), ({ query }) =>
  inOrder(store.discoverItems, ({ admin_discover_id }) => admin_discover_id === Number(query.admin_discover_id)),
)
main.get('admin/admin_discover_items/{id}', admin('setting_banner'), ({ id }) => store.discoverItems.find(id))
main.delete('admin/admin_discover_items', admin('setting_banner'), ({ body }) => void removeItems(body.list_id_item_discover_ui))

const contact = fields({
  text: 'facebook zalo email phone_number content address bank_account_number bank_account_name bank_name',
})
main.get('admin/admin_contact', admin('setting_contact'), () => only(store.contacts))
main.put('admin/admin_contact', admin('setting_contact'), ({ body }) => setOnly(store.contacts, accept(body, contact)))

const config = fields({ text: 'current_version intro_app', int: 'type' })
main.get('user/config_admins', everyone, () => only(store.configs))
main.post('admin/config_admins', admin('setting_banner'), ({ body }) =>
  setOnly(store.configs, accept(body, config, ['intro_app'])),
)

const showCategory = (category: Row) => ({ ...category, help_posts: [] })
/**
 * Nests the whole post beside its category; the category is null where the post names none or the
 * one it names is not found.
 */
const showHelp = (post: Row) => ({
  id: post.id,
  created_at: post.created_at,
  updated_at: post.updated_at,
  HelpPost: post,
  CategoryHelpPost: store.helpCategories.get(post.category_help_post_id) ?? null,
})
const removeCategory = editing({
  table: store.helpCategories,
  path: 'admin/category_help_post',
  right: 'setting_help',
  allowed: fields({ text: 'image_url title description', bool: 'is_show' }),
  needed: { title: 'Chưa nhập tiêu đề' },
  show: showCategory,
})
main.get('admin/category_help_post', admin('setting_help'), call => page(call, inOrder(store.helpCategories), showCategory))
main.get('admin/category_help_post/{id}', admin('setting_help'), ({ id }) => showCategory(store.helpCategories.find(id)))
// Reuses the list remover with a list of one. The posts of the category are not touched here, but
// isPublic no longer lets users read them once their category is gone.
main.delete('admin/category_help_post/{id}', admin('setting_help'), ({ id }) => void removeCategory([id]))
// A category counts as shown unless is_show is exactly false, so one saved without that field is
// listed.
main.get('user/community/category_help_post', everyone, call => {
  const meets = matcher(call.query.search)
  return page(
    call,
    inOrder(store.helpCategories, row => row.is_show !== false && meets(row.title)),
    showCategory,
  )
})

const help = fields({ text: 'title image_url summary content', int: 'category_help_post_id', bool: 'is_show' })
// Not filtered by isPublic, so administrators see hidden posts as well.
main.get('admin/help_post', admin('setting_help'), call => page(call, store.helpPosts.all(), showHelp))
main.get('admin/help_post/{id}', admin('setting_help'), ({ id }) => showHelp(store.helpPosts.find(id)))
main.post('admin/help_post', admin('setting_help'), ({ body }) => {
  const values = accept(body, help)
  need(values, { title: 'Chưa nhập tiêu đề' })
  // The defaults come first so that a sent is_show wins over true. The view count starts at 0 and
  // is not among the fields in help.
  store.helpPosts.add({ is_show: true, count_view: 0, ...values })
})
main.put('admin/help_post/{id}', admin('setting_help'), ({ id, body }) =>
  store.helpPosts.set(store.helpPosts.find(id), accept(body, help)),
)
main.delete('admin/help_post/{id}', admin('setting_help'), ({ id }) => store.helpPosts.remove(store.helpPosts.find(id)))
/** Users read what is shown, in a category that is. */
function isPublic({ is_show, category_help_post_id: id }: Row) {
  // A post without a category depends on its own is_show alone. One that names a category also
  // needs that category to exist and not be hidden.
  const isOpen = id == null || store.helpCategories.first(row => row.id === id && row.is_show !== false)
  return is_show && isOpen
}
main.get('user/community/help_post', everyone, call => {
  const { search, type_category } = call.query
  const meets = matcher(search)
  // Without type_category every post passes; otherwise the category id must be equal to the number
  // asked for.
  const isMeant = (row: Row) => type_category === undefined || row.category_help_post_id === Number(type_category)
  return page(
    call,
    store.helpPosts.all(row => isPublic(row) && isMeant(row) && meets(row.title, row.summary)),
    showHelp,
  )
})
main.get('user/community/help_post/{id}', everyone, ({ id }) => {
  const post = store.helpPosts.find(id)
  // Knowing the id of a hidden post is not enough to read it. Refusing before the next step also
  // keeps such requests out of the view count.
  if (!isPublic(post)) refuse('Không tìm thấy bài viết', 404)
  // Raised before the reply is built, so the reader's own view is included: a post with 4 views
  // answers with 5.
  post.count_view++
  return showHelp(post)
})
