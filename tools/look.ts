// npm run look -- host "Cá nhân" "Quản lý hoá đơn": opens the app as one of the demo accounts, taps what is named,
// saves a picture of each screen on the way, and prints what stands on the last one.
import { mkdirSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { closeBrowser, newPhone, openAs, people, startApp, tap } from '../tests/driver.ts'
import { buildPackedApp, openPackedApp } from '../tests/phone/packed_app.ts'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    /** An app that runs already, in place of one of its own. */
    url: { type: 'string' },
    width: { type: 'string', default: '390' },
    /** The system's text size in per cent. */
    text: { type: 'string', default: '100' },
    out: { type: 'string', default: 'screenshots' },
    /** 'android' or 'ios': packed, in an imitation of the shell around it there. */
    packed: { type: 'string' },
  },
})
const [who = 'guest', ...taps] = positionals
if (who !== 'guest' && !(who in people)) {
  console.error(`Nobody is called "${who}". There are: guest, ${Object.keys(people).join(', ')}.`)
  process.exit(1)
}

const app = values.url ? undefined : await startApp({ built: false })
if (values.packed) await buildPackedApp()
const packed = values.packed && (await openPackedApp(values.packed as 'android' | 'ios', app!))
const page = packed ? packed.page : await newPhone()
await page.setViewportSize({ width: Number(values.width), height: 844 })
page.on('pageerror', error => console.log(`error: ${error.message}`))
page.on('console', message => message.type() === 'error' && console.log(`console: ${message.text()}`))

mkdirSync(values.out, { recursive: true })
let count = 0
const picture = async (name: string) => {
  await page.waitForTimeout(600)
  await page.waitForLoadState('networkidle', { timeout: 3000 }).catch(() => {})
  const path = `${values.out}/${who}-${count++}-${name.replace(/[^\p{L}\p{N}]+/gu, '_')}.png`
  await page.screenshot({ path })
  console.log(path)
}
try {
  await openAs(page, packed ? packed.url : (values.url ?? app!.url), who as keyof typeof people, app)
  await page.evaluate(size => (document.documentElement.style.fontSize = size), `${values.text}%`)
  await picture('start')
  for (const text of taps) {
    await tap(page, text)
    await picture(text)
  }
  console.log(`\n${await page.locator('#app').innerText()}`)
} catch (error) {
  console.error((error as Error).message)
  await picture('stuck')
  process.exitCode = 1
} finally {
  await closeBrowser()
  app?.stop()
}
