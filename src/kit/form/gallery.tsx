/*
 * Shows the form parts with sample data. The main page opens the dialogs, the price range and the
 * dropdown, and holds their answers in its own state. It also pushes Example, a full record form
 * whose fields all write into one loaded record. That record fails to load at first and comes on
 * the next try, and saving it only waits, so nothing is stored.
 */
import { useState } from 'react'
import { RecordImages } from '~/components/image_picker/record_images'
import { typeUnitChoice } from '~/const/service'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { DateDialog, DateRangeDialog } from '~/kit/dialogs'
import { Navigator, screen } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { InfoInputTextField, LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import { DateTime } from '~/utils/date_time'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { wait } from '~/utils/wait'
import { ChoiceField } from './choice_field'
import { DateField } from './date_field'
import { Dropdown } from './dropdown'
import { FieldRow } from './field_row'
import { PriceRange } from './price_range'
import { RecordForm } from './record_form'
import { SwitchField } from './switch_field'

/**
 * Covers what the fields must cope with: a number, a code, a date, a switch, a list of images, and
 * now, which starts as null under a required field. The cast on from lets the date be null later,
 * as DateField expects. Months count from 0, so this date is 1 March 2026.
 */
const stored = {
  name: 'P.302',
  money: 2_500_000,
  chargedBy: 0,
  from: DateTime.of(new Date(2026, 2, 1)) as DateTime | null,
  hasPost: true,
  before: 1203,
  now: null,
  note: 'Phòng hướng Nam, ban công nhìn ra hồ. Khách thuê tự trả tiền mạng cho nhà cung cấp, chủ nhà thu tiền điện và nước.',
  images: ['/sandbox/files/drawn/room/bed/306.jpg'],
}

/** Declared as the editors are. The record comes at the second asking. */
const Example = screen(async () => ({
  default: () => {
    const route = useRoute()
    // The initializer runs once for the mounted page, so drawing it again keeps the same record,
    // the same action and the count of loads.
    const [{ room, save }] = useState(() => {
      let asked = 0
      const room = new RemoteRecord(async () => {
        await wait(800)
        if (!asked++) throw new Error('Không có kết nối mạng')
        return { data: stored }
      })
      // Not awaited: the page is drawn at once and shows the loading, then the failure after 800
      // ms.
      room.load()
      const save = new RecordAction({
        ask: 'Bạn có chắc muốn cập nhật phòng này',
        // Each entry is false when all is well, else the message and the name of the field it
        // belongs to. A price of 0 counts as missing, just like null.
        checks: () => [
          !room.value?.money && ['Chưa nhập giá phòng', 'money'],
          !room.value?.images.length && ['Chọn tối thiểu 1 ảnh', 'images'],
        ],
        send: () => wait(1500),
        done: 'Lưu thành công',
        after: () => route.close(),
      })
      return { room, save }
    })
    // Inside the render function below, room is the loaded record itself and hides the outer room,
    // which is the RemoteRecord around it.
    return (
      <RecordForm
        title="Sửa thông tin"
        record={room}
        buttons={[
          { text: 'Chỉnh sửa', press: save },
          ...['Đăng tin', 'Tạo hợp đồng'].map(text => ({ text, press: () => LumoAlert.showSuccess(text), isFree: true })),
        ]}
      >
        {room => (
          <>
            <Section flush>
              <LumoTextFieldNoBorder labelText="Tên phòng" isRequired validator={notEmpty} of={room} at="name" />
              <LumoTextFieldNoBorder labelText="Giá phòng" textInputType="money" suffixText="VNĐ" of={room} at="money" />
              <DateField labelText="Cho thuê từ" of={room} at="from" />
              <ChoiceField labelText="Thu phí dựa trên" of={room} at="chargedBy" choices={typeUnitChoice.all} />
              <SwitchField title="Đã đăng bài" of={room} at="hasPost" />
            </Section>
            <Section title="Điện" flush>
              <FieldRow>
                <LumoTextFieldNoBorder labelText="Chỉ số cũ" value={room.before} readOnly />
                <LumoTextFieldNoBorder
                  labelText="Chỉ số mới"
                  isRequired
                  textInputType="number"
                  validator={notEmpty}
                  of={room}
                  at="now"
                />
              </FieldRow>
              <LumoTextFieldNoBorder labelText="Ghi chú" of={room} at="note" />
              <RecordImages title="Ảnh phòng trọ" type="MOTEL_FILES_FOLDER" of={room} at="images" />
            </Section>
          </>
        )}
      </RecordForm>
    )
  },
}))

export default function Gallery() {
  const [day, setDay] = useState<Date | undefined>(new Date(1985, 4, 3))
  // Both ends sit in one state, so a change sets them together and no drawing sees a new lower
  // price with an old upper one.
  const [[from, to], setPrices] = useState([0, 0])
  // Undefined matches none of the choices, so the dropdown falls back to its hidden option and
  // shows the hint.
  const [unit, setUnit] = useState<number>()
  // A dialog closed without an answer gives undefined, and the day chosen before stays.
  const chooseDay = async () => setDay((await Navigator.push(DateDialog, { value: day, last: new Date(2021, 0, 1) })) ?? day)
  // CANCEL gives undefined and shows no toast; a single marked day comes back as both from and to.
  const chooseRange = async () => {
    const range = await Navigator.push(DateRangeDialog, {})
    if (range) LumoAlert.showSuccess(`${LumoDateUtils.getDDMMYY4(range.from)} - ${LumoDateUtils.getDDMMYY4(range.to)}`)
  }
  return (
    <>
      <Section flush>
        <Row title="RecordForm" onPressed={() => Navigator.push(Example)} />
        <Row title="DateRangeDialog" onPressed={chooseRange} />
        <InfoInputTextField hintText="DateDialog" value={LumoDateUtils.getDDMMYY4(day)} onTap={chooseDay} />
      </Section>
      <Section title="PriceRange">
        <PriceRange from={from!} to={to!} onChanged={(from, to) => setPrices([from, to])} />
      </Section>
      <Section>
        <Row
          title="Dropdown"
          end={<Dropdown label="Thu phí dựa trên" hintText="Chọn" choices={typeUnitChoice.all} value={unit} onChosen={setUnit} />}
        />
      </Section>
    </>
  )
}
