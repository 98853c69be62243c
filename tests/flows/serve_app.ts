import { afterAll, afterEach, beforeAll, beforeEach, expect } from 'vitest'
import { type App, closeBrowser, closePhones, refused, startApp } from '../driver.ts'

/** The running app for the tests of one file, with a sandbox of its own. Its address is known once the tests run. */
export function serveApp(options?: Parameters<typeof startApp>[0]): App {
  const app = {} as App
  beforeAll(async () => {
    Object.assign(app, await startApp(options))
  })
  beforeEach(async ({ task }) => {
    if (!task.result?.retryCount) return
    app.stop() // what the first attempt has paid, signed or approved would be in the way of the second
    Object.assign(app, await startApp(options))
  })
  afterEach(async ({ task }) => {
    await closePhones(task.result?.errors && `failed - ${task.name.slice(0, 40)}`)
    expect(refused.splice(0)).toEqual([])
  })
  afterAll(async () => {
    await closeBrowser()
    app.stop?.()
  })
  return app
}
