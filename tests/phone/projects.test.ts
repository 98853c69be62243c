/*
 * Generates the Android and iOS projects once into a cache folder and then checks the files that
 * came out. Each row of the first table pairs a feature with a file and a piece of text that the
 * feature needs there, so a failure names what would stop working on a phone. The last test looks
 * at the pixels of the icons instead.
 */
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import sharp from 'sharp'
import { beforeAll, expect, test } from 'vitest'
import { makePhones } from '../../tools/make_phones.ts'

const folder = '.cache/phones' // beside those that somebody may be working with
/**
 * Runs of white space become one space, so an expected text may span what are several indented
 * lines in the file.
 */
const read = (path: string) => readFileSync(`${folder}/${path}`, 'utf8').replace(/\s+/g, ' ')

// A bare page stands in for the web build, since the tests below look at the projects around it
// and not at the app.
beforeAll(async () => {
  mkdirSync(`${folder}/dist`, { recursive: true })
  writeFileSync(`${folder}/dist/index.html`, '<!doctype html>')
  for (const name of ['package.json', 'capacitor.config.json']) copyFileSync(name, `${folder}/${name}`)
  await makePhones(folder, { VITE_LINK_DOMAIN: 'stavira.example', APPLE_TEAM: 'A1B2C3D4E5' })
}, 600_000) // a new machine gets Capacitor's tools first

/**
 * The tag is left open on purpose, so that a row can go on with further attributes, as the one for
 * WRITE_EXTERNAL_STORAGE does.
 */
const permission = (name: string) => `<uses-permission android:name="android.permission.${name}"`
const manifest = 'android/app/src/main/AndroidManifest.xml'
const info = 'ios/App/App/Info.plist'
const entitlements = 'ios/App/App/App.entitlements'
const xcode = 'ios/App/App.xcodeproj/project.pbxproj'

// A feature may have several rows; the path and the text in the title tell them apart.
test.each([
  ['the own camera page', manifest, permission('CAMERA')],
  ["the phone's camera app", manifest, '<action android:name="android.media.action.IMAGE_CAPTURE"'],
  ['rooms nearby', manifest, permission('ACCESS_FINE_LOCATION')],
  ['films on old phones', manifest, `${permission('WRITE_EXTERNAL_STORAGE')} android:maxSdkVersion="29"`],
  ['shared links', manifest, '<data android:host="stavira.example" /> <data android:pathPrefix="/post/"'],
  ['logins that stay on the phone', manifest, 'android:allowBackup="false"'],
  ['logins that stay on the phone', 'android/app/src/main/res/xml/data_extraction_rules.xml', '<device-transfer>'],
  ['the sign of a notification', manifest, 'android:resource="@drawable/notification"'],
  ['the sign of a notification', 'android/app/src/main/res/drawable/notification.xml', '<vector'],
  ['push', 'android/app/capacitor.build.gradle', "project(':capacitor-firebase-messaging')"],
  ['saved pictures', 'android/app/capacitor.build.gradle', "project(':capacitor-community-media')"],
  ['the store', 'android/app/build.gradle', "apply from: 'signing.gradle'"],
  ['back-ends without CORS', 'android/app/src/main/assets/capacitor.config.json', '"CapacitorHttp": { "enabled": true }'],
  ['photos', info, '<key>NSCameraUsageDescription</key>'],
  ['films', info, '<key>NSMicrophoneUsageDescription</key>'],
  ['saved pictures', info, '<key>NSPhotoLibraryAddUsageDescription</key>'],
  ['rooms nearby', info, '<key>NSLocationWhenInUseUsageDescription</key>'],
  ['shared links', entitlements, '<string>applinks:stavira.example</string>'],
  ['push', entitlements, '<key>aps-environment</key>'],
  ['push', 'ios/App/App/AppDelegate.swift', 'didRegisterForRemoteNotificationsWithDeviceToken'],
  ['push', 'ios/App/CapApp-SPM/Package.swift', 'CapacitorFirebaseMessaging'],
  ['the store', xcode, '/* PrivacyInfo.xcprivacy in Resources */,'],
  ['the store', xcode, 'DEVELOPMENT_TEAM = A1B2C3D4E5;'],
  ['iPhones of 2015', xcode, 'IPHONEOS_DEPLOYMENT_TARGET = 15.0;'],
])('%s: %s has %s', (_, path, what) => expect(read(path)).toContain(what))

test.each([
  'android/app/src/main/res/mipmap-xxxhdpi/ic_launcher_foreground.png',
  'ios/App/App/Assets.xcassets/AppIcon.appiconset/AppIcon-512@2x.png',
])('the house is on %s', async path => {
  const { dominant } = await sharp(`${folder}/${path}`).stats()
  // White has as much red as blue and fails, as does anything bluish; red 248 beside blue 232
  // would pass.
  expect(dominant.r).toBeGreaterThan(dominant.b + 5) // cream, where Capacitor's own sign is white and blue
})
