/*
 * Lets the form parts be tried by hand: a record form on a screen of its own, the two date dialogs
 * and the price range. The example form writes into an observable room, and its save action checks
 * that room, pretends to send it and closes the screen. The day and the prices live in the state
 * of the gallery itself.
 */
import { action, observable } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { LumoAlert } from '~/components/alert/lumo_alert'
import { Navigator, screen } from '~/components/navigator/navigator'
import { useRoute } from '~/components/navigator/navigator_view'
import { RecordAction } from '~/components/record_action/record_action'
import { Row } from '~/components/scaffold/row'
import { Section } from '~/components/scaffold/section'
import { bound } from '~/components/text_field/bound'
import { InfoInputTextField, LumoTextFieldNoBorder } from '~/components/text_field/lumo_text_field'
import { notEmpty } from '~/components/text_field/validators'
import { DateDialog, DateRangeDialog } from '~/screen/screens'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { PriceRange } from './price_range'
import { RecordForm } from './record_form'

/**
 * `screen` takes a loader, so the component is wrapped in an object with a `default`, the shape
 * that a dynamic import gives.
 */
const Example = screen(async () => ({
  default: observer(() => {
    const route = useRoute()
    // Observable, so that a new picture redraws the count; held in state, so that a redraw does
    // not empty the fields.
    const [room] = useState(() => observable({ name: '', money: '', images: [] as string[] }))
    const [save] = useState(
      () =>
        new RecordAction({
          ask: 'Bạn có chắc muốn thêm phòng này',
          // Each entry is a complaint or false. With a price but no picture the result is [false,
          // 'Chọn tối thiểu 1 ảnh'].
          checks: () => [!room.money && 'Chưa nhập giá phòng', !room.images.length && 'Chọn tối thiểu 1 ảnh'],
          // Sends nothing and resolves after 1.5 seconds, which leaves time to see the button
          // loading.
          send: () => new Promise(done => setTimeout(done, 1500)),
          done: 'Thêm thành công',
          after: () => route.close(),
        }),
    )
    return (
      <RecordForm title="Thêm phòng" button="Thêm phòng" save={save}>
        <Section flush>
          <LumoTextFieldNoBorder labelText="Tên phòng" isRequired validator={notEmpty} {...bound(room, 'name')} />
          <LumoTextFieldNoBorder labelText="Giá phòng" textInputType="money" suffixText="VNĐ" {...bound(room, 'money')} />
          <Row title={`${room.images.length} ảnh`} onPressed={action(() => void room.images.push('1.jpg'))} />
        </Section>
      </RecordForm>
    )
  }),
}))

export default function Gallery() {
  // Months count from 0, so this is 3 May 1985.
  const [day, setDay] = useState<Date | undefined>(new Date(1985, 4, 3))
  const [[from, to], setPrices] = useState([1_500_000, 90_000_000])
  // A dialog left without a choice keeps the day that was there.
  const chooseDay = async () => setDay((await Navigator.push(DateDialog, { value: day, last: new Date(2021, 0, 1) })) ?? day)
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
    </>
  )
}
