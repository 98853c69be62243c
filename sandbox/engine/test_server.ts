import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { attachSandbox } from '../main'
import { user } from '../seed/people'
import { tokenOf } from './session'

type Handle = (request: IncomingMessage, response: ServerResponse, next: (error?: unknown) => void) => void

export interface Sent {
  /** The phone number of a demo account. */
  as?: string
  token?: string
  body?: unknown
  base?: 'main' | 'second'
}

/** The sandbox on a server of its own, for tests, and the way to ask it something. */
export async function startSandbox() {
  const handles: Handle[] = []
  const server = createServer((request, response) => handles[0]!(request, response, () => response.writeHead(404).end()))
  // On a busy machine a connection may lie idle for long between two requests.
  server.keepAliveTimeout = 0
  await attachSandbox({ use: (handle: Handle) => handles.push(handle) }, server)
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`

  async function ask(verb: string, path: string, { as, token = as && tokenOf(user(as)), body, base = 'main' }: Sent = {}) {
    const response = await fetch(`${address}/sandbox/${base}/api/${path}`, {
      method: verb,
      headers: token ? { token } : {},
      body: typeof body === 'string' || body instanceof FormData ? body : JSON.stringify(body),
    })
    return response.json()
  }
  return { address, ask, close: () => server.close() }
}
