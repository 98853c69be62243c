/*
 * Tells which app is running. Browsers get a fixed package name and build number with the version
 * from package.json; native builds ask the system through a plugin loaded only there.
 */
import { Capacitor } from '@capacitor/core'
import { version } from '../../package.json'

export interface AppInformation {
  packageName: string
  version: string
  buildNumber: string
}

export async function readAppInformation(): Promise<AppInformation> {
  if (!Capacitor.isNativePlatform()) return { packageName: 'com.belstrand.stavira', version, buildNumber: '1' }
  const { App } = await import('@capacitor/app')
  const info = await App.getInfo()
  return { packageName: info.id, version: info.version, buildNumber: info.build }
}
