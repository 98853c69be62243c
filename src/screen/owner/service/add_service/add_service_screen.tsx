/*
 * Shows one form for both a new service and an existing one, with state and actions held in an
 * AddServiceController. The text fields write straight into the controller's service object, while
 * the charging basis and the icon are picked through the controller instead of typed. What the
 * form shows follows from that state: the unit field exists only for a metered basis, and the
 * price suffix only for an unmetered one. The main button either saves or, for the motel form,
 * hands the service back.
 */
import { observer } from 'mobx-react-lite'
import { ServiceIcon } from '~/components/service/service_tiles'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { RecordForm } from '~/kit/form/record_form'
import type { Gives } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import type { Service } from '~/model/service'
import { AddServiceController } from './add_service_controller'

interface AddServiceProps {
  /**
   * Left out for a new service. It may also be a service without an id, which can be edited here
   * but gets no delete button, since that button asks for an id and not just for an input.
   */
  serviceInput?: Service
  /** Gives the service back in place of sending it. */
  isFromMotelManage?: boolean
}

/** One service of a host's catalogue, new or to be changed. */
export default observer(({ serviceInput, isFromMotelManage }: AddServiceProps & Gives<Service | 'deleted'>) => {
  // The controller gets the route as well as the two props, so closing and answering the opener
  // are its business and not this component's.
  const form = useController(route => new AddServiceController(route, serviceInput, isFromMotelManage))
  // These are read during an observer render, so picking another basis redraws the form. With an
  // unmetered basis "Người" the price ends in "/Người/Tháng"; with a metered one the suffix goes
  // and the required unit field appears; with no basis yet there is neither suffix nor slash.
  const { service, basis, isMetered } = form
  // Chosen by the presence of the input, as the button text is. It goes unused when
  // isFromMotelManage is set, because the button then calls handBack.
  const save = serviceInput ? form.updateService : form.addService
  return (
    <RecordForm
      title="Dịch vụ"
      actions={serviceInput?.id != null && <DeleteButton onPressed={form.deleteService.run} />}
      buttons={[
        {
          text: serviceInput ? 'Cập nhật dịch vụ' : 'Thêm dịch vụ',
          press: isFromMotelManage ? () => form.handBack() : save,
        },
      ]}
    >
      <Section flush>
        <LumoTextFieldNoBorder
          labelText="Dịch vụ"
          isRequired
          hintText="Nhập tên dịch vụ"
          textInputType="text"
          of={service}
          at="serviceName"
          validator={notEmpty}
        />
        <LumoTextFieldNoBorder
          labelText="Thu phí dựa trên"
          isRequired
          hintText="Theo chỉ số, người, số lượng, phòng, số lần,..."
          value={basis}
          onTap={() => form.chooseBasis()}
          validator={notEmpty}
        />
        <LumoTextFieldNoBorder
          labelText="Phí dịch vụ"
          isRequired
          hintText="Nhập phí"
          textInputType="price"
          suffixText={basis && !isMetered ? `/${basis}/Tháng` : undefined}
          of={service}
          at="serviceCharge"
          validator={notEmpty}
        />
        {isMetered && (
          <LumoTextFieldNoBorder
            labelText="Đơn vị đo"
            isRequired
            hintText="Nhập (Vd: Kwh, m3...)"
            textInputType="text"
            of={service}
            at="serviceUnit"
            validator={notEmpty}
          />
        )}
      </Section>
      <Section flush at="serviceIcon">
        <Row
          title="Icon dịch vụ"
          end={service.serviceIcon ? <ServiceIcon service={service} /> : undefined}
          onPressed={() => form.chooseIcon()}
        />
      </Section>
      <Section flush>
        <LumoTextFieldNoBorder labelText="Ghi chú" hintText="Nhập ghi chú" maxLines={5} of={service} at="note" />
      </Section>
    </RecordForm>
  )
})
