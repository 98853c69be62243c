/*
 * Starts the AppsFlyer SDK in native builds that were given a key. Otherwise it returns before the
 * plugin is loaded, so a build without a key needs no other switch.
 */
import { Capacitor } from '@capacitor/core'

/** Tells the attribution service of an install. Browsers have none. */
export async function startAttribution() {
  const { VITE_APPSFLYER_KEY, VITE_APPLE_STORE_ID } = import.meta.env
  if (!VITE_APPSFLYER_KEY || !Capacitor.isNativePlatform()) return
  const { AppsFlyer } = await import('appsflyer-capacitor-plugin')
  await AppsFlyer.initSDK({
    devKey: VITE_APPSFLYER_KEY,
    appID: VITE_APPLE_STORE_ID,
    isDebug: true,
    waitForATTUserAuthorization: 15,
    registerConversionListener: true,
    registerOnDeepLink: true,
  })
}
