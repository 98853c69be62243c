import { observer } from 'mobx-react-lite'
import { SelectAvatarImage } from '~/components/image_picker/record_image'
import { Card, Section } from '~/kit/scaffold/section'
import { LumoTextField, LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import { chooseCategory, type HelpPostForm } from './help_post_form'

/** A new post must have a content, a stored one a category and a summary. */
export const HelpPostFields = observer(({ form, isNew }: { form: HelpPostForm; isNew?: boolean }) => (
  <>
    <Section flush>
      <LumoTextField
        labelText="Tiêu đề bài đăng hỗ trợ"
        hintText={isNew ? 'Nhập tiêu đề bài đăng hỗ trợ' : ' Nhập tiêu đề bài đăng hỗ trợ'}
        isRequired
        of={form}
        at="title"
        validator={notEmpty}
      />
      <LumoTextFieldNoBorder
        labelText="Danh mục bài đăng hỗ trợ"
        hintText={isNew ? 'Chọn danh mục bài đăng hỗ trợ' : 'Chọn danh mục bài đăng'}
        isRequired={!isNew}
        value={form.categoryName}
        onTap={() => chooseCategory(form)}
        validator={isNew ? undefined : notEmpty}
      />
      <LumoTextField
        labelText="Tóm tắt bài đăng hỗ trợ"
        hintText="Nhập tóm tắt bài đăng"
        isRequired={!isNew}
        of={form}
        at="summary"
        validator={isNew ? undefined : notEmpty}
      />
      <SelectAvatarImage of={form} at="imageUrl" />
    </Section>
    <Card>
      <LumoTextFieldNoBorder
        labelText={isNew ? 'Nội dung bài đăng' : 'Nội dung'}
        hintText="Nhập nội dung"
        maxLines={isNew ? undefined : 5}
        of={form}
        at="content"
        validator={isNew ? notEmpty : undefined}
      />
    </Card>
  </>
))
