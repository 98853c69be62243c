import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { attachSandbox } from '../main'

type Handle = (request: IncomingMessage, response: ServerResponse, next: (error?: unknown) => void) => void

/** The sandbox on a server of its own, for tests. */
export async function startSandbox() {
  const handles: Handle[] = []
  const server = createServer((request, response) => handles[0]!(request, response, () => response.writeHead(404).end()))
  await attachSandbox({ use: (handle: Handle) => handles.push(handle) }, server)
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
  return { address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`, close: () => server.close() }
}
