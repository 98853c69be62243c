import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vitest/config'

/** The main roads through the running app, in a real browser. */
export default defineConfig({
  root: fileURLToPath(new URL('../..', import.meta.url)),
  resolve: { alias: { '~': fileURLToPath(new URL('../../src', import.meta.url)) } },
  test: {
    include: ['tests/{flows,phone}/**/*.test.ts'],
    testTimeout: 180_000, // a road between two people is long, and machines may be busy
    hookTimeout: 60_000,
    expect: { poll: { timeout: 10_000 } },
    maxWorkers: 4,
    retry: 1, // a browser on a busy machine may stall; a real fault fails twice
  },
})
