import { MdExpandMore } from 'react-icons/md'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'

/** What time the figures are of; a tap changes it. */
export const TimeRow = ({ label, value, onPressed }: { label: string; value: string; onPressed: () => void }) => (
  <Section flush>
    <Row
      title={
        <>
          {label}
          <b>{value}</b>
        </>
      }
      end={<MdExpandMore size={24} />}
      onPressed={onPressed}
    />
  </Section>
)
