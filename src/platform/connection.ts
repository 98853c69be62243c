import { Network } from '@capacitor/network'

export type ConnectionKind = 'none' | 'wifi' | 'mobile'

/** Reports every change from now on. Most browsers know only whether there is a connection: it then counts as Wi-Fi. */
export function onConnectionChange(report: (kind: ConnectionKind) => void) {
  Network.addListener('networkStatusChange', ({ connected, connectionType }) =>
    report(!connected ? 'none' : connectionType === 'cellular' ? 'mobile' : 'wifi'),
  )
}
