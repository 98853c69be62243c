import { createServer, type IncomingMessage, request } from 'node:http'
import type { AddressInfo } from 'node:net'
import type { App } from '../driver.ts'

/** The sandbox as back-ends are that were made for native clients: no CORS, and headers in capitals. */
export async function startBackEnd(app: App) {
  const capitals = (name: string) => name.replace(/\b[a-z]/g, letter => letter.toUpperCase())
  const server = createServer((question, reply) => {
    if (question.method === 'OPTIONS') return reply.writeHead(405).end()
    if (backEnd.isSilent && question.method !== 'GET') return question.resume()
    const { method, headers } = question
    const onward = request(new URL(question.url!, app.url), { method, headers }, answer => {
      const names = Object.entries(answer.headers).filter(([name]) => !name.startsWith('access-control'))
      reply.writeHead(answer.statusCode!, Object.fromEntries(names.map(([name, value]) => [capitals(name), value])))
      answer.pipe(reply)
    })
    onward.on('error', () => reply.destroy())
    question.pipe(onward)
  })
  const backEnd = {
    url: await listen(server),
    /** Takes what is sent and never says a word. */
    isSilent: false,
  }
  return backEnd
}

/** On a free port of this machine. */
export async function listen(server: ReturnType<typeof createServer>) {
  await new Promise<void>(ready => server.listen(0, '127.0.0.1', ready))
  server.unref()
  return `http://localhost:${(server.address() as AddressInfo).port}/`
}

export interface Reply {
  status: number
  headers: Record<string, string>
  body: Buffer
}
/** A request as phones send it: nobody asks for CORS, and headers come as the server has spelled them. */
export const send = (url: string, method = 'GET', headers: Record<string, string> = {}, body?: Buffer | string) =>
  new Promise<Reply>((resolve, reject) => {
    const length = body && { 'Content-Length': String(Buffer.byteLength(body)) }
    const sent = request(url, { method, headers: { ...headers, ...length } }, async (answer: IncomingMessage) => {
      const names: Record<string, string> = {}
      for (let at = 0; at < answer.rawHeaders.length; at += 2) names[answer.rawHeaders[at]!] = answer.rawHeaders[at + 1]!
      const parts: Buffer[] = []
      for await (const part of answer) parts.push(part)
      resolve({ status: answer.statusCode!, headers: names, body: Buffer.concat(parts) })
    })
    sent.on('error', reject)
    sent.end(body)
  })
