import type { Position } from '~/platform/geolocation'
import { LocationFindReq } from './response_request/search'

/** What a map calls the place at a position; null where it knows none. */
export async function findPlace({ latitude, longitude }: Position): Promise<LocationFindReq | null> {
  const address = new URL(import.meta.env.VITE_PLACE_NAMES, location.href)
  address.searchParams.set('lat', String(latitude))
  address.searchParams.set('lon', String(longitude))
  const reply = await fetch(address)
  if (!reply.ok) throw new Error(`${reply.status} from ${address.host}`)
  const place = await reply.json()
  return place && LocationFindReq.read(place)
}
