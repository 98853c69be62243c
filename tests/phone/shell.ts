/*
 * Composes the script that goes ahead of the app in its page and makes a desktop browser look like
 * a Capacitor web view. It takes away what web views lack, puts up the message channel of the
 * chosen system, runs the bridge and then lists the plugins. That list is read by pattern from the
 * native sources of the installed packages, so it follows package.json.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { System } from './native_side.ts'

const read = (path: string) => readFileSync(path, 'utf8')
/**
 * `name` has no g flag because a repeated `test` would then remember its position; `method` has
 * one because `matchAll` demands it. The s flag lets an annotation and its method stand on
 * different lines.
 */
const platform = {
  android: {
    bridge: 'node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js',
    own: 'node_modules/@capacitor/android/capacitor/src/main/java/com/getcapacitor/plugin',
    plugins: 'android/src/main',
    name: /@CapacitorPlugin\([^)]*?name = "(\w+)"/,
    method: /@PluginMethod.*?(?:void|fun) (\w+)/gs,
  },
  ios: {
    bridge: 'node_modules/@capacitor/ios/Capacitor/Capacitor/assets/native-bridge.js',
    own: 'node_modules/@capacitor/ios/Capacitor/Capacitor/Plugins',
    plugins: 'ios',
    name: /jsName = "(\w+)"/,
    method: /(?:CAPPluginMethod|\.init)\([^\n]*?(?:name: "|#selector\()(\w+)/g,
  },
}

/** The plugins and their methods, out of their own sources: the page learns them as the shell has found them. */
function plugins(system: System) {
  const { own, plugins, name, method } = platform[system]
  const { dependencies } = JSON.parse(read('package.json'))
  const folders = Object.keys(dependencies).map(dependency => `node_modules/${dependency}/${plugins}`)
  // Dependencies without native code for this system have no such folder and drop out.
  const sources = [own, ...folders.filter(existsSync)].flatMap(folder =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(path => join(folder, path)),
  )
  // Plugins inherit these, so their own sources need not mention them. The Set below removes
  // doubles where they do.
  const always = ['addListener', 'removeListener', 'removeAllListeners', 'checkPermissions', 'requestPermissions']
  return sources
    .filter(path => /\.(java|kt|swift)$/.test(path))
    .map(read)
    .filter(source => name.test(source))
    .map(source => {
      const methods = new Set([...always, ...Array.from(source.matchAll(method), ([, found]) => found!)])
      // Listener methods get no promise type, as their callback is called again for each event.
      const isCallback = (found: string) => /^(add|remove)Listener$/.test(found)
      return {
        name: name.exec(source)![1],
        methods: Array.from(methods, found => ({ name: found, ...(!isCallback(found) && { rtype: 'promise' }) })),
      }
    })
}

/** What the shell that Capacitor puts around an app runs before it, with Capacitor's own bridge script. */
export function shell(system: System, url: string) {
  const { CapacitorHttp } = JSON.parse(read('capacitor.config.json')).plugins
  const isEnabled = !!CapacitorHttp?.enabled
  // Web views lack these, or keep them from the app.
  const missing = ['Notification', 'PushManager', 'VideoEncoder']
  if (system === 'ios') missing.push('requestIdleCallback', 'ImageCapture')
  // The order matters: `fetch` is saved before the bridge replaces it, the channel exists before
  // the bridge looks for it, and the headers need the `Capacitor` object that the bridge creates.
  // Messages are chained so that they arrive in the order they were posted.
  return `<script>
    for (const name of ${JSON.stringify(missing)}) delete window[name]
    delete Navigator.prototype.share
    delete Navigator.prototype.canShare
    WEBVIEW_SERVER_URL = '${url.slice(0, -1)}'
    {
      const send = fetch.bind(window) // the bridge puts its own in its place
      let line = Promise.resolve()
      toNative = message => (line = line.then(() => send('/native', { method: 'POST', body: message })))
    }
    ${
      system === 'ios'
        ? `webkit = { messageHandlers: { bridge: { postMessage: message => toNative(JSON.stringify(message)) } } }
           CapacitorNativeConfig = { httpEnabled: ${isEnabled} }`
        : `androidBridge = { postMessage: message => toNative(message) }
           CapacitorHttpAndroidInterface = { isEnabled: () => ${isEnabled} }`
    }
    ${read(platform[system].bridge)}
    Capacitor.PluginHeaders = ${JSON.stringify(plugins(system))}
  </script>`
}
