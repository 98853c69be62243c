/*
 * Shows the picker over a fixed list of renters held in memory: choosing one, choosing several,
 * and rows that also open. Each button pushes the same screen with other props, waits for its
 * result and shows the chosen names.
 */
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { type Gives, Navigator, screen } from '~/kit/navigator/navigator'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { Renter } from '~/model/renter'
import { isFound } from '~/utils/plain_text'
import { Picker } from './picker'

/**
 * Ids count from 1, so renters[1], which is ticked at first, is made with id 2.
 */
const renters = ['Trần Thị Đào', 'Lê Văn An', 'Nguyễn Hoàng Phương Uyên', 'Đặng Thu Hà'].map((name, at) =>
  Renter({ id: at + 1, name }),
)
const load = async ({ search }: { search?: string }) => ({
  data: { items: renters.filter(({ name }) => isFound(search ?? '', name)), nextPageUrl: null },
})

const Renters = screen(async () => ({
  default: ({ isMany, canOpen }: { isMany?: boolean; canOpen?: boolean } & Gives<Renter[]>) => (
    <Picker
      title="Chọn người thuê"
      load={load}
      searchInBar
      isMany={isMany}
      hasAll={isMany}
      chosen={[renters[1]]}
      none="Bạn chưa chọn người thuê"
      card={({ name }) => name}
      open={canOpen ? ({ name }) => LumoAlert.showSuccess(`${name}`) : undefined}
    />
  ),
}))
const choose = async (props: { isMany?: boolean; canOpen?: boolean }) => {
  // Going back closes the route without a result: chosen is then undefined and no message appears.
  // A confirmed choice has at least one row, because the picker is given `none`.
  const chosen = await Navigator.push(Renters, props)
  if (chosen) LumoAlert.showSuccess(chosen.map(({ name }) => name).join(', '))
}

export default () => (
  <Section flush>
    <Row title="Chọn một" onPressed={() => choose({})} />
    <Row title="Chọn nhiều" onPressed={() => choose({ isMany: true })} />
    <Row title="Chọn hoặc mở ra xem" onPressed={() => choose({ canOpen: true })} />
  </Section>
)
