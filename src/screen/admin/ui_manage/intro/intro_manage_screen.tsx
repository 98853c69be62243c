/*
 * Edits the intro picture, which is the property introApp of the admin configuration. The
 * configuration is loaded as a record, this one property is offered for change, and the record is
 * sent back.
 */
import { RecordImage } from '~/components/image_picker/record_image'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'

/** The picture of the introduction. */
export default function IntroManageScreen() {
  const { record, save } = useController(route =>
    editor(route, {
      key: 'INTRO_FORM',
      from: () => AdminManageRepository.getAdminConfig(),
      // Despite its name, addConfig is also the request that saves changes to a loaded
      // configuration.
      send: record => AdminManageRepository.addConfig({ record }),
    }),
  )
  return (
    <RecordForm title="Cài đặt intro" record={record} buttons={[{ text: 'Cập nhật', press: save }]}>
      {config => (
        <Section title="Ảnh intro">
          <RecordImage of={config} at="introApp" type="RENTER_FILES_FOLDER" width="50%" height="50vh" canClear />
        </Section>
      )}
    </RecordForm>
  )
}
