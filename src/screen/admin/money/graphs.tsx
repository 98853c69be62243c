/*
 * Draws one value per month for a chosen year, as two screens that differ only in type, title and
 * colour. The controller holds the year in the dropdown and a remote record of months. Choosing a
 * year reloads the record, and the view redraws through MobX. If that load brings nothing, the
 * year goes back to the one whose months are still drawn.
 */
import { makeAutoObservable } from 'mobx'
import { observer } from 'mobx-react-lite'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { Chart } from '~/kit/chart/chart'
import { Dropdown } from '~/kit/form/dropdown'
import { screen } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordBody } from '~/kit/record_page/record_body'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { Row } from '~/kit/scaffold/row'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Section } from '~/kit/scaffold/section'

const thisYear = () => new Date().getFullYear()
/**
 * Ten years, from five back to four ahead: in 2030 the choices run from 2025 to 2034.
 */
const years = () => Array.from({ length: 10 }, (_, at) => thisYear() - 5 + at).map(code => ({ code, label: `${code}` }))

export class GraphController {
  year = thisYear()
  /** Whose months are on show. */
  private shown = this.year
  /**
   * Reads type and year at the moment of each load, so the year has to be set before load is
   * called.
   */
  readonly months = new RemoteRecord(() => AdminManageRepository.getDataForGraph({ type: this.type, year: this.year }))

  constructor(private readonly type: string) {
    // The private keys are named in the type argument because TypeScript would otherwise refuse
    // them as overrides. The view takes changeYear off the controller, which works only because of
    // autoBind.
    makeAutoObservable<this, 'type' | 'shown'>(this, { months: false, type: false, shown: false }, { autoBind: true })
    this.months.load()
  }
  /** Where the new year's months can't be had, those on show keep their own year. */
  async changeYear(year: number) {
    this.year = year
    // A load that was overtaken comes back falsy too. The year is therefore put back only if it is
    // still the one this call asked for; otherwise a newer choice would be undone.
    if (await this.months.load()) this.shown = year
    else if (this.year === year) this.showYear(this.shown)
  }
  /**
   * Its own method because code after an await no longer runs inside the MobX action that started
   * it.
   */
  private showYear(year: number) {
    this.year = year
  }
}

const graph = (type: string, title: string, color: string) => {
  const Graph = observer(() => {
    const { year, months, changeYear } = useController(() => new GraphController(type))
    return (
      <Scaffold title="Quản lý ví Dovrik">
        <Section title={title}>
          <Row title="(đvt: triệu đồng)" end={<Dropdown label="Năm" choices={years()} value={year} onChosen={changeYear} />} />
          {/* Until the new year is here, the line of the last one stays, faintly. */}
          <div style={{ opacity: months.isLoading && months.value ? 0.5 : undefined }}>
            <RecordBody record={months}>
              {graph => (
                <Chart
                  points={Array.from({ length: 12 }, (_, at) => ({
                    label: `T${at + 1}`,
                    value: graph.find(({ month }) => month === at + 1)?.value ?? null,
                  }))}
                  top={100}
                  height={300}
                  color={color}
                />
              )}
            </RecordBody>
          </div>
        </Section>
      </Scaffold>
    )
  })
  return screen(async () => ({ default: Graph }))
}

/** How much money came into all wallets in each month of a year, and how much was paid out. */
export const GraphDeposit = graph('deposit', 'Graph of deposit', 'var(--done)')
export const GraphWithdraw = graph('withdraw', 'Graph of withdraw', 'var(--danger)')
