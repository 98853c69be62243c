// node tools/run.mjs <tool> [arguments]: installs the packages that are missing or old, then runs a tool of this folder.
import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

const root = dirname(dirname(fileURLToPath(import.meta.url)))
process.chdir(root)

const [major, minor] = process.versions.node.split('.').map(Number)
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`Stavira needs Node 20.19 or newer; this is ${process.versions.node}.`)
  process.exit(1)
}

const stamp = join(root, 'node_modules/.installed')
const wanted = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex')
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== wanted) {
  console.log('Installing packages …')
  // `ci` would take away the packages under an app that runs already.
  const { status } = spawnSync(
    'npm',
    [existsSync('node_modules') ? 'install' : 'ci', '--no-audit', '--no-fund', '--loglevel=error'],
    {
      stdio: 'inherit',
      shell: process.platform === 'win32',
    },
  )
  if (status !== 0) process.exit(status ?? 1)
  writeFileSync(stamp, wanted)
}

const { runnerImport } = await import('vite')
const tool = process.argv.splice(2, 1)[0]
await runnerImport(`./tools/${tool}.ts`, {
  root,
  configFile: false,
  logLevel: 'error',
  resolve: { alias: { '~': join(root, 'src') } },
})
