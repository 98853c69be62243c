import { KeychainAccess, SecureStorage } from '@aparajita/capacitor-secure-storage'
import { Directory, Filesystem } from '@capacitor/filesystem'
import type { Secrets } from './secure_store'

const installed = { path: 'installed', directory: Directory.LibraryNoCloud }
const notFound = 'OS-PLUG-FILE-0008'

/** iPhones keep the secrets of an app that was removed, but none of its files: a new installation forgets them. */
async function forgetOlderInstallation() {
  const isNew = await Filesystem.stat(installed).then(
    () => false,
    ({ code }) => code === notFound,
  )
  if (!isNew) return
  await SecureStorage.clear()
  await Filesystem.writeFile({ ...installed, data: btoa('Stavira'), recursive: true })
}

/** The phone's own: Keystore on Android, Keychain on iPhones. */
export async function openKeyStore(): Promise<Secrets> {
  await forgetOlderInstallation()
  // Else a backup takes them to other phones.
  await SecureStorage.setDefaultKeychainAccess(KeychainAccess.whenUnlockedThisDeviceOnly)
  return {
    get: name => SecureStorage.getItem(name).catch(() => null), // its key is gone: it will never open again
    set: (name, value) => SecureStorage.setItem(name, value),
    delete: name => SecureStorage.removeItem(name),
  }
}
