import { lookup } from 'node:dns'
import { get as getPlain, type IncomingMessage } from 'node:http'
import { get as getSecure } from 'node:https'
import { BlockList, isIP, type LookupFunction } from 'node:net'

/** Reads the open web for users, and nothing else: no address of this machine or of the networks around it. */

const [hidden, hiddenLong] = [new BlockList(), new BlockList()]
const networks =
  '0.0.0.0/8 10.0.0.0/8 100.64.0.0/10 127.0.0.0/8 169.254.0.0/16 172.16.0.0/12 192.0.0.0/24 192.0.2.0/24 192.88.99.0/24 192.168.0.0/16 198.18.0.0/15 198.51.100.0/24 203.0.113.0/24 224.0.0.0/3'
for (const network of networks.split(' ')) {
  const [address = '', bits] = network.split('/')
  hidden.addSubnet(address, Number(bits), 'ipv4')
}
// Of the long addresses only 2000::/3 are public, without those that carry a short one.
for (const [address, bits] of [
  ['::', 3],
  ['4000::', 2],
  ['8000::', 1],
  ['2001::', 23],
  ['2001:db8::', 32],
  ['2002::', 16],
] as const)
  hiddenLong.addSubnet(address, bits, 'ipv6')

export const isPublic = (address: string) => {
  const version = isIP(address)
  return version === 4 ? !hidden.check(address) : version === 6 && !hiddenLong.check(address, 'ipv6')
}

/** Judges the very address that is connected to: a name may lead elsewhere when it is asked again. */
const publicLookup: LookupFunction = (host, options, done) =>
  lookup(host, { ...options, all: true }, (error, found) => {
    if (error) return done(error, [])
    if (!found.every(({ address }) => isPublic(address))) return done(new Error(`${host} is no public address`), [])
    if (options.all) done(null, found)
    else done(null, found[0]!.address, found[0]!.family)
  })

/** Tests allow pages of this machine, by their origins. */
const isAllowed = ({ origin }: URL) => (process.env.OPEN_WEB_ALLOWED ?? '').split(' ').includes(origin)

function request(url: URL, signal: AbortSignal): Promise<IncomingMessage> {
  const host = url.hostname.replace(/^\[|\]$/g, '')
  if (!/^https?:$/.test(url.protocol)) throw new Error(`${url.protocol} is not read`)
  // A number is connected to without a lookup.
  if (!isAllowed(url) && isIP(host) && !isPublic(host)) throw new Error(`${host} is no public address`)
  const headers = { accept: 'text/html,image/*', 'accept-encoding': 'identity', 'user-agent': 'StaviraPreview/1.0' }
  const get = url.protocol === 'https:' ? getSecure : getPlain
  return new Promise((resolve, reject) => {
    get(url, { headers, signal, agent: false, ...(!isAllowed(url) && { lookup: publicLookup }) }, resolve).on('error', reject)
  })
}

const HOPS = 5
const LIMIT = 1024 * 1024
const WAIT = 5000
/** The start of what an address gives, after its redirects, each of which is judged like the first address. */
export async function readWeb(address: string) {
  const signal = AbortSignal.timeout(WAIT)
  let url = new URL(address)
  for (let hop = 0; hop <= HOPS; hop++) {
    const response = await request(url, signal)
    const { statusCode = 0, headers } = response
    if (statusCode >= 300 && statusCode < 400 && headers.location) {
      response.destroy()
      url = new URL(headers.location, url)
      continue
    }
    if (statusCode !== 200) {
      response.destroy()
      break
    }
    const chunks: Buffer[] = []
    let size = 0
    for await (const chunk of response) {
      chunks.push(chunk)
      size += chunk.length
      if (size >= LIMIT) break
    }
    return { url, type: headers['content-type'] ?? '', bytes: Buffer.concat(chunks) }
  }
  throw new Error(`${address} gives no page`)
}
