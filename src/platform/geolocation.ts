import { Capacitor } from '@capacitor/core'

export interface Position {
  latitude: number
  longitude: number
}
/** The location service is off; the user refused; they refused for good, so asking again shows nothing; anything else. */
export type NoPositionReason = 'off' | 'denied' | 'blocked' | 'unknown'
export class NoPosition extends Error {
  constructor(readonly reason: NoPositionReason) {
    super(`No position: ${reason}`)
  }
}

const options = { enableHighAccuracy: true, timeout: 30_000, maximumAge: 60_000 }

async function reasonInBrowser({ code }: GeolocationPositionError): Promise<NoPositionReason> {
  if (code === GeolocationPositionError.POSITION_UNAVAILABLE) return 'off'
  if (code !== GeolocationPositionError.PERMISSION_DENIED) return 'unknown'
  const permission = await navigator.permissions?.query({ name: 'geolocation' })
  return permission?.state === 'denied' ? 'blocked' : 'denied'
}

/** Asks for the permission, and on phones to switch the location service on, where that is needed. */
export async function findPosition(): Promise<Position> {
  if (!Capacitor.isNativePlatform())
    return new Promise((resolve, reject) => {
      if (!navigator.geolocation) reject(new NoPosition('off'))
      else
        navigator.geolocation.getCurrentPosition(
          ({ coords }) => resolve(coords),
          async error => reject(new NoPosition(await reasonInBrowser(error))),
          options,
        )
    })

  const { Geolocation } = await import('@capacitor/geolocation')
  try {
    return (await Geolocation.getCurrentPosition(options)).coords
  } catch (error) {
    const code = String((error as { code?: string }).code).slice(-4)
    if (['0007', '0009', '0016', '0017'].includes(code)) throw new NoPosition('off')
    if (code !== '0003' && code !== '0008') throw new NoPosition('unknown')
    // Android says "prompt-with-rationale" as long as it would ask once more. Where the service is off, it says nothing.
    const permission = await Geolocation.checkPermissions().catch(() => null)
    throw new NoPosition(!permission ? 'off' : permission.location === 'denied' ? 'blocked' : 'denied')
  }
}
