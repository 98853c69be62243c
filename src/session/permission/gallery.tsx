/*
 * Shows one menu row twice, first allowed and then under the veil.
 */
import { MdGroup } from 'react-icons/md'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { CountBadge } from '~/kit/scaffold/chip'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { DecentralizationWidget } from './decentralization_widget'

/**
 * Both places share this element; its success message appears only in the allowed one, as the veil
 * answers with an error.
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
