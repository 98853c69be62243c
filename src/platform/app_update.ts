import { Capacitor } from '@capacitor/core'
import { openAddress } from './other_apps'

const isOlder = (version: string, other: string) => version.localeCompare(other, 'en', { numeric: true }) < 0

/** The version in the store, where it is newer than the installed one. A browser has no store: a setting can name one. */
export async function findNewVersion(installed: string): Promise<string | null> {
  if (!Capacitor.isNativePlatform()) {
    const version = import.meta.env.VITE_STORE_VERSION
    return version && isOlder(installed, version) ? version : null
  }
  const { AppUpdate, AppUpdateAvailability } = await import('@capawesome/capacitor-app-update')
  const store = await AppUpdate.getAppUpdateInfo({ country: 'vn' })
  if (store.updateAvailability !== AppUpdateAvailability.UPDATE_AVAILABLE) return null
  return store.availableVersionName ?? store.availableVersionCode ?? '' // Android knows only the build number
}

export async function openStore(packageName: string) {
  if (Capacitor.getPlatform() === 'ios') {
    const { AppUpdate } = await import('@capawesome/capacitor-app-update')
    await AppUpdate.openAppStore({ appId: import.meta.env.VITE_APPLE_STORE_ID })
  } else openAddress(`market://details?id=${packageName}`)
}
