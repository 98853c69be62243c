/*
 * Shows the same entry twice in DecentralizationWidget, once allowed and once not, to compare the
 * two.
 */
import { MdGroup } from 'react-icons/md'
import { LumoAlert } from '~/components/alert/lumo_alert'
import { CountBadge } from '~/components/scaffold/chip'
import { Row } from '~/components/scaffold/row'
import { Section } from '~/components/scaffold/section'
import { DecentralizationWidget } from './decentralization_widget'

/**
 * One element can serve both places, as a React element only describes what to render.
 */
const entry = (
  <Row
    icon={<MdGroup />}
    title="Quản lý người dùng"
    end={<CountBadge count={3} />}
    onPressed={() => LumoAlert.showSuccess('Mở')}
  />
)

export default () => (
  <Section flush>
    <DecentralizationWidget isAllowed child={entry} />
    <DecentralizationWidget isAllowed={false} child={entry} />
  </Section>
)
