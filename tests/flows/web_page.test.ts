/*
 * Follows links inside an iframe, back and forth, by the app's buttons and by the browser's
 * history, then closes it and counts the steps that remain. Before each test a new page gets a
 * home answer whose contact link points to a small site, which the route below plays.
 */
import type { Page } from 'playwright-core'
import { beforeEach, expect, test } from 'vitest'
import { newPhone, openAs, sees, tap, until } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()
let page: Page
const frame = () => page.frameLocator('iframe')
const isOn = (name: string) => frame().getByRole('heading', { name }).waitFor()

/** The app with a contact page on a site of three pages. */
beforeEach(async () => {
  page = await newPhone()
  await page.route('**/user/community/home_app?*', async route => {
    const reply = await (await route.fetch()).json()
    reply.data.admin_contacts.facebook = 'https://pages.test/1'
    await route.fulfill({ json: reply })
  })
  let isFirst = true
  await page.route('https://pages.test/*', route => {
    // Returning without an answer leaves the request hanging, so the test has to reload to see
    // page 1. Later requests are answered by their last digit: /2 gives 'page 2' with a link to
    // /3.
    if (isFirst) return void (isFirst = false) // a request that gets lost
    const at = Number(route.request().url().at(-1))
    return route.fulfill({ contentType: 'text/html', body: `<h1>page ${at}</h1><a href="/${at + 1}">next</a>` })
  })
  await openAs(page, app.url, 'guest')
})

test('a web page with links: its own steps, and none left behind when it is closed', async () => {
  await tap(page, 'Tìm theo quận, địa điểm')
  await tap(page, 'Quay lại')
  await tap(page, 'Liên hệ')
  await tap(page, 'Facebook')
  await page.locator('iframe').waitFor()
  await tap(page, 'Tải lại')
  await isOn('page 1')
  for (const next of ['page 2', 'page 3']) {
    await frame().getByRole('link').tap()
    await isOn(next)
  }
  await tap(page, 'Trang trước')
  await isOn('page 2')
  await tap(page, 'Trang sau')
  await isOn('page 3')
  await page.evaluate(() => history.back()) // the phone's own
  await isOn('page 2')
  await tap(page, 'Đóng')
  await page.locator('iframe').waitFor({ state: 'detached' })
  // Leaves time for late steps in the history to show themselves.
  await page.waitForTimeout(1500)

  await tap(page, 'Tìm theo quận, địa điểm')
  await sees(page, 'Bộ lọc')
  await page.waitForTimeout(500)
  await page.goBack()
  await page.getByText('Bộ lọc').waitFor({ state: 'detached' })
  // With the filter closed, one more step back must leave the app for the blank page the tab began
  // with. A step left by the iframe would keep it inside.
  await page.goBack().catch(() => {})
  await until(() => !page.url().startsWith(app.url))
  expect(page.url()).toBe('about:blank')
})
