import { MdDelete } from 'react-icons/md'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { RecordForm } from '~/kit/form/record_form'
import type { Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { BannerFields } from './banner_fields'

class UpdateBannerController {
  readonly banner = new RemoteRecord(() => AdminManageRepository.getBanner({ id: this.id }))
  readonly updateBanner = new RecordAction({
    send: () => AdminManageRepository.updateBanner({ id: this.id, record: this.banner.value! }),
    done: 'Thành công',
  })
  readonly deleteBanner = new RecordAction({
    ask: 'Bạn có chắc muốn xoá banner này',
    send: () => AdminManageRepository.deleteBanner({ id: this.id }),
    done: 'Thành công',
    after: () => this.route.close(),
  })
  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    this.banner.load()
  }
}

export default function UpdateBannerScreen({ id }: { id: number }) {
  const { banner, updateBanner, deleteBanner } = useController(route => new UpdateBannerController(route, id))
  return (
    <RecordForm
      title="Chỉnh sửa banner"
      actions={<AppBarButton label="Xoá" icon={<MdDelete />} onPressed={deleteBanner.run} />}
      record={banner}
      buttons={[{ text: 'Cập nhật banner', press: updateBanner }]}
    >
      {banner => <BannerFields banner={banner} />}
    </RecordForm>
  )
}
