import type { Page } from 'playwright-core'
import { type App, newPhone, openAs, type people, tap } from '../tests/driver.ts'

const latency = 150
const asked = ['script', 'stylesheet', 'fetch', 'xhr']

/** How often a slow line has to be gone to and fro, one after the other, until all is there that `step` asks for. */
async function tripsOf(page: Page, step: () => Promise<unknown>) {
  const ways: [from: number, to: number][] = []
  const listen = async (request: { resourceType(): string; response(): Promise<unknown> }) => {
    if (!asked.includes(request.resourceType())) return
    const from = Date.now()
    await request.response().catch(() => {})
    ways.push([from, Date.now()])
  }
  page.on('request', listen)
  await step()
  await page.waitForTimeout(10 * latency)
  page.off('request', listen)
  let trips = 0
  let there = 0
  for (const [from, to] of ways.sort((one, other) => one[1] - other[1])) {
    if (from < there) continue
    trips++
    there = to
  }
  return trips
}

/** The trips of the first visit to each of these entries of somebody's menu, on average. */
export async function tripsToMenu(app: App, who: keyof typeof people, entries: string[]) {
  const page = await newPhone()
  await openAs(page, app.url, who, app)
  await tap(page, 'Cá nhân')
  await page.waitForTimeout(6000) // whoever reads the menu gives the phone time to fetch its code
  const devtools = await page.context().newCDPSession(page)
  const line = { offline: false, latency, downloadThroughput: -1, uploadThroughput: -1 }
  await devtools.send('Network.emulateNetworkConditions', line)
  let trips = 0
  for (const entry of entries) {
    const row = page.getByRole('button', { name: new RegExp(`^${entry}( [(]|$)`) })
    trips += await tripsOf(page, () => tap(page, row.last()))
    await page.goBack()
    await row.last().waitFor()
  }
  await page.context().close()
  return trips / entries.length
}
