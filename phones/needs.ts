/** What the app needs of the phones' systems, as `trapeze` writes it into the projects that Capacitor has made. */

type Settings = Record<string, string>

const permission = (name: string, more = '') => `<uses-permission android:name="android.permission.${name}" ${more}/>`
/** Without this line the stores hide the app from devices that lack the thing. */
const optional = (name: string) => `<uses-feature android:name="android.hardware.${name}" android:required="false"/>`

const android = ({ VITE_LINK_DOMAIN: domain, VITE_APPSFLYER_KEY: attribution }: Settings) => {
  const intoManifest = [
    permission('CAMERA'),
    optional('camera'),
    permission('ACCESS_COARSE_LOCATION'),
    permission('ACCESS_FINE_LOCATION'),
    optional('location.gps'),
    // For films that are sent from a file; later systems ask nobody about the app's own files.
    permission('READ_EXTERNAL_STORAGE', 'android:maxSdkVersion="29"'),
    permission('WRITE_EXTERNAL_STORAGE', 'android:maxSdkVersion="29"'),
    // Else a tap on "take a photo" can't see the camera app, and opens the gallery.
    '<queries><intent><action android:name="android.media.action.IMAGE_CAPTURE"/></intent></queries>',
  ]
  // The attribution service's plugin brings it, and the store wants to know why.
  const advertising = `<uses-permission xmlns:tools="http://schemas.android.com/tools" tools:node="remove"
    android:name="com.google.android.gms.permission.AD_ID"/>`
  if (!attribution) intoManifest.push(advertising)
  const link = `<intent-filter android:autoVerify="true">
    <action android:name="android.intent.action.VIEW"/>
    <category android:name="android.intent.category.DEFAULT"/>
    <category android:name="android.intent.category.BROWSABLE"/>
    <data android:scheme="https"/>
    <data android:host="${domain}"/>
    ${['post', 'findroom', 'roommate'].map(kind => `<data android:pathPrefix="/${kind}/"/>`).join('')}
  </intent-filter>`
  const sign = `<meta-data android:name="com.google.firebase.messaging.default_notification_icon" android:resource="@drawable/notification"/>`
  return [
    // A login goes to no backup and no other phone.
    {
      target: 'manifest/application',
      attrs: { 'android:allowBackup': 'false', 'android:dataExtractionRules': '@xml/data_extraction_rules' },
    },
    ...intoManifest.map(inject => ({ target: 'manifest', inject })),
    { target: 'manifest/application', inject: sign },
    ...(domain ? [{ target: 'manifest/application/activity', inject: link }] : []),
  ]
}

/** iOS ends an app that uses one of these without saying why. */
const reasons = {
  NSCameraUsageDescription: 'Để chụp ảnh phòng, sự cố và giấy tờ của bạn.',
  NSMicrophoneUsageDescription: 'Để quay video phòng có tiếng.',
  NSPhotoLibraryUsageDescription: 'Để gửi ảnh và video của bạn.',
  NSPhotoLibraryAddUsageDescription: 'Để lưu ảnh phòng vào máy của bạn.',
  NSLocationWhenInUseUsageDescription: 'Để tìm phòng quanh bạn.',
  NSLocationAlwaysAndWhenInUseUsageDescription: 'Để tìm phòng quanh bạn.',
}

export function needs(settings: Settings, version: string) {
  const { VITE_LINK_DOMAIN: domain, APPLE_TEAM: team } = settings
  const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number)
  /** Stores take no build whose number is not higher. */
  const build = major * 10_000 + minor * 100 + patch
  return {
    platforms: {
      android: { versionName: version, versionCode: build, manifest: android(settings) },
      ios: {
        version,
        buildNumber: build,
        ...(team && { buildSettings: { DEVELOPMENT_TEAM: team } }),
        plist: [{ replace: true, entries: [{ CFBundleDevelopmentRegion: 'vi', ...reasons }] }],
        entitlements: [
          { 'aps-environment': 'development' }, // a build for the store gets "production" by itself
          ...(domain ? [{ 'com.apple.developer.associated-domains': [`applinks:${domain}`] }] : []),
        ],
      },
    },
  }
}
