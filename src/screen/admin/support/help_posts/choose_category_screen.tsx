import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { Avatar } from '~/kit/image/avatar'
import type { Gives } from '~/kit/navigator/navigator'
import { Picker } from '~/kit/picker/picker'
import { Row } from '~/kit/scaffold/row'
import type { CategoryHelpPost } from '~/model/category_help_post'

/** Offers the first page of categories. */
const getCategories = async () => {
  const { data } = await AdminManageRepository.getAllAdminCategoryHelpPost({ page: 1 })
  return { data: data && { ...data, nextPageUrl: null } }
}

export default function ChooseCategoryScreen({
  chosen,
}: {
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
