/*
 * Drives the navigator on a small page of its own, served unbuilt, where buttons open pages,
 * dialogs and sheets. That page logs results, sleeping and waking in window.seen, and the tests
 * read this log together with the length of the navigator's stack. Most steps tap, wait for a
 * heading and then let the movement end. Some tests leave that last wait out on purpose, to see
 * what happens to a tap that comes too early.
 */
import type { Page } from 'playwright-core'
import { beforeEach, expect, test } from 'vitest'
import { newPhone, until } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp({ built: false })
let page: Page
beforeEach(async () => {
  // Motion is asked for explicitly, since tests below depend on pages that are still moving.
  page = await newPhone({ reducedMotion: 'no-preference' })
  await page.goto(`${app.url}tests/navigator/`)
  await heading('home')
})

const heading = (name: string) => page.getByRole('heading', { name, exact: true }).filter({ visible: true }).waitFor()
/**
 * The last visible match is the one on top when a covered layer has a button of the same name.
 */
const tap = (name: string) => page.getByRole('button', { name }).filter({ visible: true }).last().tap()
const seen = () => page.evaluate(() => (window as unknown as { seen: string[] }).seen)
/**
 * The log is never emptied here, so an old entry satisfies this too. Where a text can come more
 * than once, the tests count instead.
 */
const sees = (text: string) => until(async () => (await seen()).includes(text))
/**
 * Home counts as well: 1 means that nothing lies on it.
 */
const depth = () => page.evaluate(() => (window as unknown as { Navigator: { stack: unknown[] } }).Navigator.stack.length)
/**
 * Time for a movement to end; until then a tap may be ignored.
 */
const settled = () => page.waitForTimeout(400)

test('a page gives its result to the one who opened it, by its own button or by the browser’s back', async () => {
  await tap('open page')
  await heading('second')
  await tap('done')
  await sees('second gave done')
  await heading('home')
  await settled()
  await tap('open page')
  await heading('second')
  await settled()
  await page.goBack()
  // Leaving by the browser's back still answers the opener, but with no value.
  await sees('second gave undefined')
  expect(await depth()).toBe(1)
})

test('a covered page sleeps, and keeps its state and its place', async () => {
  await tap('taps 0')
  const scroller = page.locator('h1', { hasText: 'home' }).locator('..')
  await scroller.evaluate(box => box.scrollTo(0, 40))
  await tap('open page')
  await sees('home sleeps')
  await settled()
  await page.goBack()
  await heading('home')
  await page.getByRole('button', { name: 'taps 1' }).waitFor()
  expect(await scroller.evaluate(box => box.scrollTop)).toBe(40)
  // Once at the start and once when the page above it went.
  expect((await seen()).filter(text => text === 'home wakes')).toHaveLength(2)
})

test.each(['dialog', 'sheet'])('back, Escape and a tap outside close a %s and nothing else', async kind => {
  const name = kind === 'dialog' ? 'question' : 'choice'
  // Functions, so that each way is taken in its own round. The tap lands 20 pixels from the top,
  // outside the dialog or sheet.
  const ways = [() => page.goBack(), () => page.keyboard.press('Escape'), () => page.touchscreen.tap(195, 20)]
  for (const [done, leave] of ways.entries()) {
    await tap(`open ${kind}`)
    await heading(name)
    await settled()
    await leave()
    // The entries add up over the rounds: 1 after going back, 2 after Escape, 3 after the tap
    // outside. A way that closed it twice would overshoot the number.
    await until(async () => (await seen()).filter(text => text === `${name} gave undefined`).length === done + 1)
    await settled()
    expect(await depth()).toBe(1)
  }
})

test('a page can lie on a dialog, and the dialog is there again afterwards', async () => {
  await tap('open dialog')
  await heading('question')
  await tap('go on')
  await heading('over')
  await settled()
  await page.goBack()
  await heading('question')
  await settled()
  await tap('yes')
  await sees('question gave yes')
})

test('a route is closed by identity, also under something else', async () => {
  await tap('open page')
  await heading('second')
  await settled()
  await tap('remember me')
  await tap('open dialog')
  await heading('question')
  // The stack is home, second, question. The middle one is taken out and answers its opener while
  // the dialog stays on top; closing the dialog then leads straight to home.
  await tap('close the page below')
  await sees('second gave late')
  await heading('question')
  await tap('yes')
  await sees('question gave yes')
  await heading('home')
  expect(await depth()).toBe(1)
})

test('a second tap opens nothing, and a form may keep the user', async () => {
  // Measured beforehand, because raw taps at a point do not wait for the button as a locator
  // would. The second one thus comes while the form is opening.
  const button = await page.getByRole('button', { name: 'open form' }).boundingBox()
  const at = [button!.x + 10, button!.y + 10] as const
  await page.touchscreen.tap(...at)
  await page.touchscreen.tap(...at)
  await heading('form')
  // Home and one form; a second form would make it 3.
  expect(await depth()).toBe(2)
  await settled()
  await page.goBack()
  await sees('form asks first')
  await settled()
  // Going back was held up by the form, so the stack must be as high as before.
  expect(await depth()).toBe(2)
  await tap('leave')
  await heading('home')
})

// Each row names the button to tap twice and the page on which it is found.
test.each([
  ['open page', 'home'],
  ['open dialog', 'home'],
  ['open sheet', 'home'],
  ['start anew', 'home'],
  ['done', 'second'],
  ['taps 0', 'home'],
])('the second tap of a quick finger on “%s” hits nothing, one elsewhere counts at once', async (name, from) => {
  if (from === 'second') {
    await tap('open page')
    await heading('second')
    await settled()
  }
  const clicks = () => page.evaluate(() => (window as unknown as { clicks: string[] }).clicks)
  await page.evaluate(() => {
    const clicks: string[] = []
    Object.assign(window, { clicks })
    // An empty layer directly in the app's root is a screen that is still loading. Taps that it
    // swallows are not counted as hits.
    const isLoading = (layer: Element) => layer.matches('#app > :empty')
    document.addEventListener(
      'click',
      ({ target }) => isLoading(target as Element) || clicks.push((target as Element).textContent),
    )
  })
  const { x, y } = (await page.getByRole('button', { name }).filter({ visible: true }).last().boundingBox())!
  await page.touchscreen.tap(x + 15, y + 10)
  await page.waitForTimeout(100)
  // 100 ms later and a few pixels off, as a real finger would do it: still one click in all.
  await page.touchscreen.tap(x + 20, y + 8)
  expect(await clicks()).toHaveLength(1)
  await page.waitForFunction(() => !document.querySelector('#app > :empty'))
  // Far away from the first place and without a pause, so this one has to count as the second
  // click.
  await page.touchscreen.tap(195, 700)
  expect(await clicks()).toHaveLength(2)
})

test('a finger that lands just beside a small button means it, and not the one that takes its place', async () => {
  await page.locator('h1').evaluate(heading => {
    for (const name of ['first', 'next']) {
      const row = document.createElement('p')
      const button = Object.assign(document.createElement('button'), { textContent: name, onclick: () => row.remove() })
      row.style.cssText = 'position: relative; height: 100px; margin: 0; background: white'
      button.style.cssText = 'position: absolute; top: 30px; left: 100px; width: 80px; height: 40px'
      row.append(button)
      // Both rows go directly before the heading, so 'first' stands above 'next'. When the first
      // row is removed, the next one moves up and its button lies at the very same place.
      heading.before(row)
    }
  })
  const { x, y } = (await page.getByRole('button', { name: 'first' }).boundingBox())!
  const finger = await page.context().newCDPSession(page)
  // The button is 40 pixels high, so the finger's centre lies 5 below its edge, while a radius of
  // 12 reaches 7 into it. Such a radius cannot be given to an ordinary tap, hence the protocol
  // session.
  const touchPoints = [{ x: x + 40, y: y + 45, radiusX: 12, radiusY: 12 }]
  // The first touch removes its row. The second comes 150 ms later, when 'next' is already under
  // the finger, and must leave it alone.
  for (const _ of ['first', 'too quick']) {
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints })
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
    await page.waitForTimeout(150)
  }
  await settled()
  expect(await page.getByRole('button', { name: /first|next/ }).allInnerTexts()).toEqual(['next'])
})

test('a page that is still on its way takes no tap', async () => {
  const animations = await page.context().newCDPSession(page)
  await animations.send('Animation.enable')
  // Ten times slower: after a second the page has come as far as it usually does in 100 ms.
  await animations.send('Animation.setPlaybackRate', { playbackRate: 0.1 })
  const button = page.getByRole('button', { name: 'open page' })
  const { x, y, width } = (await button.boundingBox())!
  await button.tap()
  await heading('second')
  await page.waitForTimeout(1000) // by now the same button lies under the finger
  await page.touchscreen.tap(x + width - 5, y + 10)
  await settled()
  // A tap that got through would have opened a third page.
  expect(await depth()).toBe(2)
})

test('a screen whose code does not load leaves the app where it was', async () => {
  await tap('open broken')
  await sees('broken is gone')
  await page.getByRole('alert').getByText('Lỗi mạng vui lòng thử lại sau').waitFor()
  await settled()
  // The stack must still work after the failure, first for a page and then for a start from the
  // bottom.
  await tap('open page')
  await heading('second')
  await settled()
  await tap('start with trouble')
  await heading('late home')
})

test('after a new start of the stack or a reload, nobody waits and back leaves the app', async () => {
  await tap('open page')
  await heading('second')
  await settled()
  await tap('start anew')
  await heading('home')
  await settled()
  expect(await depth()).toBe(1)
  // The page was dropped by the new start and not closed, so its opener gets no answer at all.
  expect(await seen()).not.toContain('second gave undefined')
  expect((await seen()).filter(text => text === 'home wakes')).toHaveLength(2) // the old one slept on
  await tap('open page')
  await heading('second')
  await settled()
  await page.reload()
  await heading('home')
  expect(await depth()).toBe(1)
  await tap('taps 0')
  await settled()
  // Whether the call itself succeeds does not matter; the address checked next shows if the app
  // was left.
  await page.goBack().catch(() => {})
  await until(() => !page.url().includes('navigator'))
})

test('a page that is drawn in the background loads once, however often its drawing is begun anew', async () => {
  await tap('open shell')
  await sees('the page behind is drawn')
  const count = async (text: string) => (await seen()).filter(other => other === text).length
  // The first count proves that the drawing really was begun anew; without that, a single load
  // would show nothing.
  expect(await count('the page behind is begun')).toBeGreaterThan(1)
  expect(await count('the page behind loads')).toBe(1)
})
