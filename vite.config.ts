import { fileURLToPath } from 'node:url'
import react from '@vitejs/plugin-react'
import type { Connect, HttpServer, Plugin } from 'vite'
import { runnerImport } from 'vite'
import { defineConfig } from 'vitest/config'

const alias = { '~': fileURLToPath(new URL('src', import.meta.url)) }

/** Serves the stand-in back-ends beside the app, from the same address. */
function sandbox(): Plugin {
  const attach = async (server: { httpServer: unknown; middlewares: Connect.Server }) => {
    const { module } = await runnerImport<typeof import('./sandbox/main.ts')>('./sandbox/main.ts', {
      root: import.meta.dirname,
      resolve: { alias },
    })
    await module.attachSandbox(server.middlewares, server.httpServer as HttpServer | null)
  }
  return { name: 'stavira-sandbox', apply: 'serve', configureServer: attach, configurePreviewServer: attach }
}

export default defineConfig({
  plugins: [react(), !process.env.VITEST && sandbox()],
  resolve: { alias },
  build: { target: ['es2022', 'chrome109', 'safari16.4'], reportCompressedSize: true, chunkSizeWarningLimit: 600 },
  test: { include: ['src/**/*.test.{ts,tsx}', 'sandbox/**/*.test.ts', 'tests/unit/**/*.test.ts'] },
})
