import { execFile } from 'node:child_process'
import { appendFileSync, cpSync, existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join, relative } from 'node:path'
import { promisify } from 'node:util'
import { needs } from '../phones/needs.ts'

const [node] = process.versions.node.split('.').map(Number)
const own = JSON.parse(readFileSync('package.json', 'utf8'))

/** Runs a command of packages that only this needs. They are kept in npm's own cache. */
async function npx(folder: string, packages: string[], ...command: string[]) {
  const names = packages.flatMap(name => ['-p', name])
  const run = promisify(execFile)('npx', ['--yes', '--loglevel=error', ...names, ...command], {
    cwd: folder,
    shell: process.platform === 'win32',
  })
  run.child.stdin?.end() // nobody is there to be asked
  await run.catch(({ stdout, stderr }) => {
    throw new Error(`${command.join(' ')}:\n${stdout}${stderr}`)
  })
}

function edit(path: string, change: (text: string) => string) {
  const before = readFileSync(path, 'utf8')
  const after = change(before)
  if (after === before) throw new Error(`${path} has changed: it has no place for what the app needs there.`)
  writeFileSync(path, after)
}

/** Makes `android` and `ios` anew in a folder that has the app's `dist` and Capacitor's settings. */
export async function makePhones(folder: string, settings: Record<string, string>) {
  const of = (...path: string[]) => join(folder, ...path)
  // Capacitor's command line wants a newer Node than the rest.
  const cli = [`@capacitor/cli@${own.devDependencies['@capacitor/android']}`, ...(node! < 22 ? ['node@22'] : [])]
  for (const system of ['android', 'ios']) {
    rmSync(of(system), { recursive: true, force: true })
    await npx(folder, cli, 'cap', 'add', system)
    cpSync(`phones/${system}`, of(system), { recursive: true })
  }

  appendFileSync(of('android/app/build.gradle'), "\napply from: 'signing.gradle'\n")
  edit(of('ios/App/App/AppDelegate.swift'), code => code.replace(/\}\s*$/, () => readFileSync('phones/push.swift', 'utf8')))
  // As in Safari, a swipe from the edge leads back. The web view is there once the window is shown.
  edit(of('ios/App/App/SceneDelegate.swift'), code =>
    code.replace(/( *)window\?\.makeKeyAndVisible\(\)\n/, (shown, indent) => {
      return `${shown}${indent}(window?.rootViewController as? CAPBridgeViewController)?.webView?.allowsBackForwardNavigationGestures = true\n`
    }),
  )
  // Xcode takes along what its project names: a new file stands wherever an old one does.
  const resources = ['PrivacyInfo.xcprivacy', 'GoogleService-Info.plist'].filter(name => existsSync(of('ios/App/App', name)))
  for (const [at, name] of resources.entries())
    edit(of('ios/App/App.xcodeproj/project.pbxproj'), project =>
      project.replace(/^.*\bconfig\.xml\b.*\n/gm, line => {
        return line + line.replaceAll('config.xml', name).replaceAll('2FAD97', `57A${at}00`) // the start of its keys
      }),
    )

  writeFileSync(of('android/needs.json'), JSON.stringify(needs(settings, own.version)))
  await npx(folder, ['@trapezedev/configure@7.1.10'], 'trapeze', 'run', 'android/needs.json', '-y', '--ios-project', 'ios/App')
  rmSync(of('android/needs.json'))

  const colors = ['--iconBackgroundColor=#fff8ee', '--splashBackgroundColor=#f4511e', '--splashBackgroundColorDark=#f4511e']
  const from = `--assetPath=${relative(folder, 'phones')}`
  await npx(folder, ['@capacitor/assets@4.0.0'], 'capacitor-assets', 'generate', '--ios', '--android', from, ...colors)
}
