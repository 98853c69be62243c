import { FormDialog } from '~/kit/form/form_dialog'
import { useBack, useRoute } from '~/kit/navigator/navigator_view'
import type { RecordAction } from '~/kit/record_action/record_action'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'

interface ChangeRequestDialogProps {
  wish: { text: string }
  send: Pick<RecordAction, 'run'>
}

/** What should be different in a contract, in the renter's own words. */
export default function ChangeRequestDialog({ wish, send }: ChangeRequestDialogProps) {
  const route = useRoute()
  useBack(isBeside => isBeside || route.close()) // what was typed is there again next time
  const press = async () => {
    if (await send.run()) route.close()
  }
  return (
    <FormDialog title="Nội dung chỉnh sửa" no="Đóng" yes={{ text: 'Gửi', press }}>
      <LumoTextFieldNoBorder labelText="Nội dung" hintText="Nhập nội dung chỉnh sửa" maxLines={5} of={wish} at="text" />
    </FormDialog>
  )
}
