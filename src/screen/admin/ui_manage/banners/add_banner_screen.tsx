import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { draftOf } from '~/kit/form/draft'
import { RecordForm } from '~/kit/form/record_form'
import type { Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { Banners } from '~/model/banners'
import { BannerFields } from './banner_fields'

class AddBannerController {
  readonly banner = draftOf(Banners())
  readonly addBanner = new RecordAction({
    checks: () => [!this.banner.imageUrl && 'Chưa chọn ảnh'],
    send: () => AdminManageRepository.addBanner({ record: this.banner }),
    done: 'Thành công',
    after: () => this.route.close(),
  })
  constructor(private readonly route: Route) {}
}

export default function AddBannerScreen() {
  const { banner, addBanner } = useController(route => new AddBannerController(route))
  return (
    <RecordForm title="Thêm banner" buttons={[{ text: 'Thêm banner', press: addBanner }]}>
      <BannerFields banner={banner} />
    </RecordForm>
  )
}
