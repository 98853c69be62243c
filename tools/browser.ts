/*
 * Finds a Chromium to drive by trying candidate paths in order and taking the first that may be
 * executed. The stricter variant first tries to install one and throws if there is still none, so
 * its callers need not check the result.
 */
import { spawnSync } from 'node:child_process'
import { accessSync, constants, existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge']
const places = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
]
const runs = (path: string) => {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}

/** The Chromium that tests and tools drive: from the setting CHROMIUM, from PATH, or where systems put it. */
export function findBrowser(): string | undefined {
  // Earlier folders of PATH win over later ones, whichever of the names they hold.
  const onPath = (process.env.PATH ?? '').split(delimiter).flatMap(folder => names.map(name => join(folder, name)))
  return [process.env.CHROMIUM ?? '', ...onPath, ...places].find(path => path && runs(path))
}

/** The same, installed first where this machine can do that. */
export function needBrowser(): string {
  // Installs only as root on a Debian-like system. Windows has no `getuid`, so the comparison is
  // false there.
  if (!findBrowser() && process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    console.log('Installing Chromium …')
    const apt = (...words: string[]) =>
      spawnSync('apt-get', words, {
        stdio: ['ignore', 'ignore', 'inherit'],
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      })
    apt('update', '-qq')
    apt('install', '-y', '-qq', '--no-install-recommends', 'chromium')
  }
  // Searched again, since the outcome of apt-get is not looked at.
  const found = findBrowser()
  if (!found) throw new Error('No Chromium here: install it, or name one in the setting CHROMIUM.')
  return found
}
