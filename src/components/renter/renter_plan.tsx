/*
 * Edits the housing plan of a renter in place. Building and room are picked on screens of their
 * own and written back through `set`, while price, period and date are fields bound to the renter
 * by name. The room depends on the building: a change of building clears it, and the room chooser
 * is opened with the building chosen so far.
 */
import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { DateField } from '~/kit/form/date_field'
import { Navigator } from '~/kit/navigator/navigator'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import type { Renter } from '~/model/renter'
import { ChooseRoomScreen, ChooseTowerScreen } from '~/screen/screens'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { plannedTower } from './planned_tower'
import { moveInDays } from './rental_dates'

interface RenterPlanProps {
  /**
   * Changed directly; nothing is handed back, so the caller reads the results from this same
   * object.
   */
  renter: Renter
  /** What an emptied rent means: none, or the one that stood there before. */
  emptyPrice?: 'before'
}

/** Where someone means to live, from when on, for how long and for how much. */
export const RenterPlan = observer(({ renter, emptyPrice }: RenterPlanProps) => {
  // One action for all values, so observers never render the new building beside the old room.
  const set = (values: Partial<Renter>) => runInAction(() => Object.assign(renter, values))
  const chooseTower = async () => {
    const tower = await Navigator.push(ChooseTowerScreen, { towerInput: plannedTower(renter) })
    // Leaving the chooser or picking the same building changes nothing. With `towerId` 4, picking
    // 4 again keeps the room, while picking 7 stores 7 and empties all three room fields, since
    // the old room belonged to building 4.
    if (tower && tower.id !== renter.towerId)
      set({ nameTowerExpected: tower.towerName, towerId: tower.id, motel: null, motelName: null, motelId: null })
  }
  const chooseRoom = async () => {
    const { towerId, motel } = renter
    // The present room goes along as a list of one, or as an empty list. Without a building
    // `towerId` is null, so `isTower` is false and `tower` undefined.
    const rooms = await Navigator.push(ChooseRoomScreen, {
      hasContract: false,
      listMotelInput: motel ? [motel] : [],
      towerId,
      isTower: towerId !== null,
      tower: plannedTower(renter),
    })
    // Only the first room counts. No answer and an empty list both give undefined, which leaves
    // the plan as it was.
    const room = rooms?.[0]
    if (room) set({ motel: room, motelName: room.motelName, motelId: room.id })
  }
  return (
    <Section flush>
      <LumoTextFieldNoBorder
        labelText="Tên toà nhà"
        hintText="Chọn toà nhà"
        value={renter.nameTowerExpected ?? (renter.towerId ? 'Chưa có tên' : '')}
        onTap={chooseTower}
      />
      <LumoTextFieldNoBorder
        labelText="Số/tên phòng"
        hintText="Chọn số phòng"
        at="motelId"
        value={renter.motelName}
        onTap={chooseRoom}
      />
      <LumoTextFieldNoBorder
        labelText="Tiền phòng dự kiến"
        hintText="Tiền phòng dự kiến"
        textInputType="money"
        suffixText="VNĐ"
        of={renter}
        at="priceExpected"
        empty={emptyPrice}
      />
      <LumoTextFieldNoBorder
        labelText="Thời hạn thuê dự kiến"
        hintText="Nhập thời hạn thuê dự kiến"
        textInputType="many"
        suffixText="(Tháng)"
        of={renter}
        at="estimateRentalPeriod"
      />
      <DateField
        labelText="Ngày thuê dự kiến"
        hintText="Chọn ngày thuê dự kiến"
        {...moveInDays}
        format={LumoDateUtils.getDDMMYY}
        of={renter}
        at="estimateRentalDate"
      />
    </Section>
  )
})
