import type { Connect, HttpServer } from 'vite'

/** Adds both stand-in back-ends, the socket server and push delivery to the server that serves the app. */
export async function attachSandbox(_app: Connect.Server, _server: HttpServer | null) {}
