/*
 * Shows the amenity tiles of the room form over local state; flags missing from the record count
 * as off until tapped.
 */
import { useState } from 'react'
import type { Amenity } from '~/const/amenities'
import { Section } from '~/kit/scaffold/section'
import { AmenityTiles } from './amenity_tiles'

export default function Gallery() {
  const [record, setRecord] = useState<Partial<Record<Amenity, boolean>>>({ hasWc: true, hasSofa: true })
  return (
    <Section>
      <AmenityTiles screen="roomForm" record={record} onChanged={(flag, isOn) => setRecord({ ...record, [flag]: isOn })} />
    </Section>
  )
}
