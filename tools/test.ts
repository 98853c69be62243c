// npm test: types, lint, unit tests, the production build and the main roads in a real browser.
import { spawn } from 'node:child_process'
import { readFileSync, rmSync } from 'node:fs'
import { needBrowser } from './browser.ts'

let passed = 0
let failed = 0

/** Runs one of the project's own commands and shows what it prints. */
function run(...words: string[]): Promise<boolean> {
  const { VITEST: _, NODE_ENV: __, ...env } = process.env // this tool's own would make the build one for developers
  return new Promise(done => {
    const child = spawn('npx', ['--no-install', ...words], { stdio: 'inherit', env, shell: process.platform === 'win32' })
    child.on('error', () => done(false))
    child.on('close', code => done(code === 0))
  })
}
async function check(name: string, ...words: string[]) {
  console.log(`\n— ${name}`)
  if (await run(...words)) passed++
  else failed++
}
async function tests(name: string, ...words: string[]) {
  console.log(`\n— ${name}`)
  const report = `node_modules/.cache/${Date.now()}.json`
  const fine = await run('vitest', 'run', ...words, '--reporter=default', '--reporter=json', `--outputFile.json=${report}`)
  const counts = { numPassedTests: 0, numFailedTests: 0 }
  try {
    Object.assign(counts, JSON.parse(readFileSync(report, 'utf8')))
    rmSync(report)
  } catch {}
  passed += counts.numPassedTests
  // A file that does not even load fails no test of its own.
  failed += counts.numFailedTests || (fine ? 0 : 1)
}

await check('types', 'tsc', '--noEmit')
await check('lint', 'biome', 'ci', '.')
await tests('unit tests')
await check('production build', 'vite', 'build', '--logLevel', 'warn')
try {
  needBrowser()
  await tests('in the browser', '--config', 'tests/flows/vitest.config.ts')
} catch (error) {
  console.error(`\n${(error as Error).message}`)
  failed++
}
console.log(`\n${passed} passed, ${failed} failed`)
process.exit(failed ? 1 : 0)
