/*
 * A form with two required fields, a reason and a description, each checked by notEmpty. Both are
 * tied to the controller's `report` by object and property name, and the button runs `sending`,
 * which sends that same object and then closes the route.
 */
import { observer } from 'mobx-react-lite'
import { RecordForm } from '~/kit/form/record_form'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { Card } from '~/kit/scaffold/section'
import { LumoTextField, LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import type { SharedLink } from '~/platform/links'
import { ReportPostController } from './report_post_controller'

/** Tells the administrators of a post that breaks the rules. */
export default observer(function ReportPostSCreen({ kind, id }: { kind: SharedLink['kind']; id: number }) {
  const route = useRoute()
  // Taking the two fields out is fine because neither is ever reassigned; what changes are the
  // properties inside `report`. The route is handed over as a callback, which keeps the controller
  // free of navigation.
  const { report, sending } = useController(() => new ReportPostController(kind, id, () => route.close()))
  return (
    <RecordForm title="Báo cáo vi phạm" buttons={[{ text: 'Báo cáo vi phạm', press: sending }]}>
      <Card>
        <LumoTextField labelText="Lý do" isRequired hintText="Nhập lý do" of={report} at="reason" validator={notEmpty} />
      </Card>
      <Card>
        <LumoTextFieldNoBorder
          labelText="Mô tả"
          isRequired
          hintText="Nhập mô tả"
          maxLines={5}
          of={report}
          at="description"
          validator={notEmpty}
        />
      </Card>
    </RecordForm>
  )
})
