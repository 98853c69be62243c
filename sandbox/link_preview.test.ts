/*
 * Checks link previews against two local servers: `open` plays a website that may be read, `inner`
 * a service on this machine that must stay out of reach. Only the origin of `open` is put on the
 * allowed list, and `inner` counts its visitors, so a test can tell a refused request from one
 * that was made and then dropped.
 */
import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import sharp from 'sharp'
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { linkPreview } from './domain/link_preview'
import { isPublic } from './engine/open_web'

let visits = 0
const inner = createServer((_, response) => {
  visits++
  response.setHeader('Content-Type', 'text/html').end('<title>Bí mật</title>')
})
const picture = sharp({ create: { width: 60, height: 40, channels: 3, background: 'red' } })
  .png()
  .toBuffer()
/**
 * Covers awkward markup: entities, an unquoted attribute, a > inside a value, attributes in either
 * order, and two images of which the first must win.
 */
const head = `<title>Nhà &amp; đất</title><meta name=description content="Phòng &#273;ẹp > rẻ">
  <meta content='/a.png' property="og:image"><meta property="og:image" content="/b.png">`
const open = createServer(async (request, response) => {
  const target = request.url === '/home' ? '/page' : `http://127.0.0.1:${port(inner)}`
  if (/home|trap/.test(request.url!)) return response.writeHead(302, { Location: target }).end()
  if (request.url === '/a.png') return response.setHeader('Content-Type', 'image/png').end(await picture)
  if (request.url === '/data') return response.setHeader('Content-Type', 'application/json').end('{}')
  response.setHeader('Content-Type', 'text/html').end(request.url === '/page' ? head : '')
})
const port = (server: Server) => (server.address() as AddressInfo).port
/**
 * A function, because the port is known only once the server listens.
 */
const origin = () => `http://127.0.0.1:${port(open)}`

beforeAll(async () => {
  // Without a host the servers listen on IPv6 too where there is any, so that [::1] would really
  // lead to `inner`.
  for (const server of [inner, open]) await new Promise<void>(done => server.listen(0, done))
  vi.stubEnv('OPEN_WEB_ALLOWED', origin())
})
beforeEach(() => {
  visits = 0
})
afterAll(() => {
  for (const server of [inner, open]) server.close()
})

// The link stays the one asked for, even where /home redirects to /page.
test.each(['/page', '/home'])('describes the page behind %s', async path => {
  expect(await linkPreview(origin() + path)).toEqual({
    title: 'Nhà & đất',
    description: 'Phòng đẹp > rẻ',
    link: origin() + path,
    image: { url: `${origin()}/a.png`, width: 60, height: 40 },
  })
})

test.each(['/data', '/empty'])('says nothing of %s', async path => {
  expect(await linkPreview(origin() + path)).toBeNull()
})

// Different spellings of the local machine; 2130706433 is 127 × 2^24 + 1, which is 127.0.0.1.
test.each([
  'http://127.0.0.1',
  'http://localhost',
  'http://[::1]',
  'http://[::ffff:127.0.0.1]',
  'http://2130706433',
  'http://0.0.0.0',
])('never reaches this machine by %s', async host => {
  expect(await linkPreview(`${host}:${port(inner)}/`)).toBeNull()
  expect(visits).toBe(0)
})

test('never reaches this machine by the redirect of an open page', async () => {
  expect(await linkPreview(`${origin()}/trap`)).toBeNull()
  expect(visits).toBe(0)
})

test.each([
  ['8.8.8.8 172.32.0.1 2606:4700::1111 2001:4860:4860::8888', true],
  ['10.1.2.3 172.16.0.1 192.168.1.1 169.254.169.254 100.64.0.1 255.255.255.255', false],
  ['fe80::1 fd00::1 ff02::1 ::ffff:8.8.8.8 64:ff9b::a00:1 2002:a00:1:: 2001:db8::1 nonsense', false],
])('judges %s', (addresses, expected) => {
  // Collects the misjudged addresses, so that a failure names them.
  expect(addresses.split(' ').filter(address => isPublic(address) !== expected)).toEqual([])
})
