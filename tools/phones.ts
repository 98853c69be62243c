// npm run phones: builds the app and makes its native projects, `android` and `ios`, whole and ready to open.
// They are made anew each time: what a person adds to them lies in `phones`, beside what the app itself needs there.
import { existsSync } from 'node:fs'
import { loadEnv } from 'vite'
import { buildApp } from './build_app.ts'
import { makePhones } from './make_phones.ts'

const settings = loadEnv('production', '.', '')
await buildApp()
console.log('Making the projects …')
await makePhones('.', settings)
console.log('Open `android` in Android Studio, `ios/App/App.xcodeproj` in Xcode.')

const isAddress = (name: string) => /^https?:/.test(settings[name] ?? '')
const wanted: [isThere: boolean, what: string, why: string][] = [
  ...['VITE_API_MAIN', 'VITE_API_SECOND', 'VITE_SOCKET', 'VITE_PLACE_NAMES', 'VITE_LINK_PREVIEW', 'VITE_WEB_SITE'].map(
    name => [isAddress(name), name, 'a full address: on a phone the app lies on no server'] as [boolean, string, string],
  ),
  [!!settings.VITE_LINK_DOMAIN, 'VITE_LINK_DOMAIN', 'shared links open the app'],
  [!!settings.VITE_APPLE_STORE_ID, 'VITE_APPLE_STORE_ID', 'iPhones find updates'],
  [!!settings.VITE_FIREBASE_PROJECT_ID, 'VITE_FIREBASE_PROJECT_ID', 'push messages'],
  [existsSync('phones/android/app/google-services.json'), 'phones/android/app/google-services.json', 'push on Android'],
  [existsSync('phones/ios/App/App/GoogleService-Info.plist'), 'phones/ios/App/App/GoogleService-Info.plist', 'push on iPhones'],
  [
    existsSync('phones/android/app/signing.properties'),
    'phones/android/app/signing.properties',
    "Google's store; see signing.gradle",
  ],
  [!!settings.APPLE_TEAM, 'APPLE_TEAM', "signs for iPhones: the team's ten letters"],
]
const missing = wanted.filter(([isThere]) => !isThere)
if (missing.length) console.log('\nStill missing, in .env.production.local or as files:')
for (const [, what, why] of missing) console.log(`  ${what.padEnd(48)} ${why}`)
