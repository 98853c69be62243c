import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { LumoButtonFullParent } from '~/components/button/lumo_button'
import { useRoute } from '~/components/navigator/navigator_view'
import { Scaffold } from '~/components/scaffold/scaffold'
import { Card } from '~/components/scaffold/section'
import { bound } from '~/components/text_field/bound'
import { Form, FormKey } from '~/components/text_field/form_key'
import { LumoTextField, LumoTextFieldNoBorder } from '~/components/text_field/lumo_text_field'
import { notEmpty } from '~/components/text_field/validators'
import type { SharedLink } from '~/platform/links'
import { ReportPostController } from './report_post_controller'

/** Tells the administrators of a post that breaks the rules. */
export default observer(function ReportPostSCreen({ kind, id }: { kind: SharedLink['kind']; id: number }) {
  const route = useRoute()
  const [formKey] = useState(() => new FormKey())
  const [{ report, sending }] = useState(() => new ReportPostController(kind, id, () => route.close()))
  return (
    <Form formKey={formKey}>
      <Scaffold
        title="Báo cáo vi phạm"
        bottom={
          <LumoButtonFullParent
            text="Báo cáo vi phạm"
            isLoading={sending.isRunning}
            onPressed={() => formKey.validate() && sending.run()}
          />
        }
      >
        <Card>
          <LumoTextField labelText="Lý do" isRequired hintText="Nhập lý do" {...bound(report, 'reason')} validator={notEmpty} />
        </Card>
        <Card>
          <LumoTextFieldNoBorder
            labelText="Mô tả"
            isRequired
            hintText="Nhập mô tả"
            maxLines={5}
            {...bound(report, 'description')}
            validator={notEmpty}
          />
        </Card>
      </Scaffold>
    </Form>
  )
})
