/*
 * Lists the shop's categories as picture cards that can be edited, deleted or opened. Tapping a
 * card hands the whole category to the product list, whereas editing passes just its id, so the
 * form fetches its own record.
 */
import { MdDeleteOutline, MdEdit } from 'react-icons/md'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { NetworkImage } from '~/kit/image/network_image'
import { RowButton } from '~/kit/list/row_button'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { SmallButton } from '~/kit/scaffold/card_parts'
import type { Category } from '~/model/category'
import { AddServicesSellScreen, ServicesSellDetailScreen } from '../screens'
import styles from './services_sell_screen.module.css'

/**
 * One action serves all the rows: it holds no category itself, and the row supplies its own
 * through the button's "about" prop.
 */
const deleteCategory = new RecordAction({
  // A null name still reads as a sentence, ending in "danh mục này".
  askToDelete: ({ name }: Category) => `Bạn có chắc muốn xoá danh mục ${name ?? 'này'}`,
  // The assertion has no effect at run time, so the category must already have an id.
  send: ({ id }: Category) => AdminManageRepository.deleteAdminCategory({ id: id! }),
  done: 'Thành công',
})

/** The categories of the shop, and behind each its products. */
export default function ServicesSellScreen() {
  // Editing passes the pushed screen's promise to refreshAfter together with the category, which
  // ties the refresh to this row.
  return (
    <StatusTabList
      title="Dịch vụ bán"
      load={AdminManageRepository.getAllAdminCategory}
      shape="pictures"
      card={(category, list) => (
        <div className={styles.category}>
          <NetworkImage src={category.image} width={88} ratio={1} radius="var(--radius-small)" />
          <b>{category.name}</b>
          <div className={styles.ways}>
            <SmallButton
              text="Sửa"
              icon={<MdEdit />}
              tone="red"
              onPressed={() => list.pages.refreshAfter(Navigator.push(AddServicesSellScreen, { id: category.id! }), category)}
            />
            <RowButton text="Xoá" icon={<MdDeleteOutline />} tone="past" action={deleteCategory} about={category} leaves />
          </div>
        </div>
      )}
      open={category => Navigator.push(ServicesSellDetailScreen, { category })}
      isKept
      add={() => Navigator.push(AddServicesSellScreen)}
    />
  )
}
