// npm start [-- --phone --built --dist --slow --port 5180]: the app and its sandbox in one process.
// --built serves the production build, --dist the one that is there already; --still follows no change of the code.
import { parseArgs } from 'node:util'
import { createServer, preview } from 'vite'
import { describeSandbox } from '../sandbox/seed/demo.ts'
import { buildApp } from './build_app.ts'

const { values } = parseArgs({
  options: {
    phone: { type: 'boolean' },
    built: { type: 'boolean' },
    dist: { type: 'boolean' },
    still: { type: 'boolean' },
    slow: { type: 'boolean' },
    port: { type: 'string' },
  },
})

if (values.slow) process.env.SANDBOX_SLOW = 'true'

// Phones' browsers keep encryption, location and sharing from pages that come over plain http.
const certificate = values.phone && (await import('@vitejs/plugin-basic-ssl')).default()
const settings = { port: Number(values.port ?? 5173), strictPort: !!values.port, host: !!values.phone }

if (values.built || values.dist) {
  if (values.built) await buildApp()
  const server = await preview({ plugins: [certificate], preview: settings })
  server.printUrls()
} else {
  const server = await createServer({
    plugins: [certificate],
    server: { ...settings, ...(values.still && { hmr: false, watch: null }) },
  })
  await server.listen()
  server.printUrls()
}
console.log(`\n${describeSandbox()}`)
if (values.phone) console.log('\n  The certificate is made on this machine: the phone asks once whether to trust it.')
