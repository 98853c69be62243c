/*
 * Lets the user pick a help category from a list, marking the current one and giving the choice
 * back to the opener as an array.
 */
import { firstPage } from '~/data/remote/reply'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { Avatar } from '~/kit/image/avatar'
import type { Gives } from '~/kit/navigator/navigator'
import { Picker } from '~/kit/picker/picker'
import { Row } from '~/kit/scaffold/row'
import type { CategoryHelpPost } from '~/model/category_help_post'

/**
 * Requests page 1 and no further, so categories beyond it can't be picked.
 */
const getCategories = () => AdminManageRepository.getAllAdminCategoryHelpPost({ page: 1 }).then(firstPage)

export default function ChooseCategoryScreen({
  chosen,
}: {
  /**
   * An id is all the caller has to supply; the cast below widens the type without adding the other
   * fields.
   */
  chosen: Pick<CategoryHelpPost, 'id'> | null
} & Gives<CategoryHelpPost[]>) {
  return (
    <Picker
      title="Chọn loại bài đăng hỗ trợ"
      load={getCategories}
      chosen={[chosen as CategoryHelpPost | null]}
      stays
      card={({ imageUrl, title }) => <Row icon={<Avatar src={imageUrl} size={60} />} title={title ?? 'Chưa đặt tên'} />}
    />
  )
}
