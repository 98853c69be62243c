/*
 * Starts a small server in place of the crash reporter's, lets the app report a fault after a
 * chat, and checks that no private words went along. The order at the top matters: the collector
 * must have its port, and the environment variable must be set, before the app is served.
 */
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { gunzipSync } from 'node:zlib'
import { afterAll, expect, test } from 'vitest'
import { newPhone, openAs, people, tap, until } from '../driver.ts'
import { serveApp } from './serve_app.ts'

/** What the reporter has sent. */
let reports = ''
const collector = createServer(async (request, reply) => {
  const parts: Buffer[] = []
  for await (const part of request) parts.push(part as Buffer)
  const body = Buffer.concat(parts)
  // A gzip stream begins with the byte 0x1f; any other body is added as it is.
  reports += body[0] === 0x1f ? gunzipSync(body) : body
  reply.writeHead(200, { 'Access-Control-Allow-Origin': '*' }).end('{}')
}).listen(0)
const { port } = collector.address() as AddressInfo
process.env.VITE_SENTRY_DSN = `http://${'0'.repeat(32)}@localhost:${port}/1`
afterAll(() => void collector.close())

const app = serveApp({ built: false })

test('a report of a fault tells nothing of what people write, own and look for', async () => {
  const page = await newPhone()
  page.setDefaultTimeout(60_000) // served as a developer sees it
  await openAs(page, app.url, 'seeker', app)
  await tap(page, 'Tin nhắn')
  await tap(page, 'Nguyễn Thị Lan')
  await page.getByPlaceholder('Tin nhắn').fill('Chìa khoá ở sau cây bàng')
  await tap(page, 'Gửi')
  await page.getByText('Chìa khoá ở sau cây bàng').waitFor()
  // Raised anew at each try, until a report with it has arrived.
  await until(async () => {
    await page.evaluate(() => void setTimeout(() => reportError(new Error('Cửa kẹt'))))
    return reports.includes('Cửa kẹt')
  }, 30_000)
  await page.goto('about:blank') // sends the rest
  const told = ['cây bàng', people.seeker, people.host, 'Nguyễn', 'province=', 'page='].filter(word => reports.includes(word))
  expect(told).toEqual([])
})
