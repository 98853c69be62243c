/*
 * Runs actions against mocked toasts and questions and compares what happened, in order, with an
 * expected list. Mocks and steps write into one shared `log`, emptied before each test, so a
 * missing, extra or misplaced step shows in a single comparison. The later tests tap twice: first
 * on the action itself, held open by a promise that the test settles, then through the kit's
 * buttons.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { IconButton } from '~/kit/button/icon_button'
import { TextButton } from '~/kit/button/lumo_button'
import { showDialogYesNo } from '~/kit/dialog/questions'
import type { Fault } from '~/kit/text_field/faults'
import { RecordAction } from './record_action'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))
vi.mock('~/kit/dialog/questions', () => ({ showDialogYesNo: vi.fn() }))
vi.mock('~/kit/navigator/navigator_view', () => ({}))
vi.mock('~/kit/text_field/show_part', () => ({ showPart: () => {} }))

const log: string[] = []
const note =
  (name: string) =>
  (...about: unknown[]) => {
    log.push([name, ...about].join(' '))
  }
beforeEach(() => {
  log.length = 0
  vi.mocked(LumoAlert.showError).mockImplementation(note('error'))
  vi.mocked(LumoAlert.showSuccess).mockImplementation(note('success'))
})
const answer = (value?: boolean) =>
  vi.mocked(showDialogYesNo).mockImplementation(async text => {
    note('ask')(text)
    return value
  })

// Question's answer, faults, reply of `send`, expected log. Falsy entries are no faults, and of
// two real ones only the first is told. After a failure the toast comes before `failed`, which
// gets the error first and then the 7.
test.each<[string, boolean | undefined, Fault[], string | Error, string[]]>([
  ['a question that is refused', false, [], 'ok', ['ask Xoá?']],
  ['a question that is left', undefined, [], 'ok', ['ask Xoá?']],
  ['two faults', true, [false, ['Chưa có tên', 'name'], ['Chưa có ảnh', 'images']], 'ok', ['ask Xoá?', 'error Chưa có tên']],
  ['nothing wrong', true, [false, null, undefined, ''], 'ok', ['ask Xoá?', 'send 7', 'success Đã xoá', 'after ok 7']],
  ['a failure', true, [], new Error('Mất mạng'), ['ask Xoá?', 'send 7', 'error Mất mạng', 'failed Error: Mất mạng 7']],
])('%s', async (_, agreed, faults, reply, expected) => {
  answer(agreed)
  const action = new RecordAction({
    ask: 'Xoá?',
    checks: () => faults,
    async send(id: number) {
      note('send')(id)
      if (reply instanceof Error) throw reply
      return reply
    },
    done: 'Đã xoá',
    after: note('after'),
    failed: note('failed'),
  })
  // Undefined where nothing was sent, true after a success, false after a failure.
  expect(await action.run(7)).toBe(expected.includes('send 7') ? expected.includes('success Đã xoá') : undefined)
  expect(log).toEqual(expected)
  expect(action.isRunning).toBe(false)
})

test('a second tap does nothing, neither while it asks nor while it sends', async () => {
  answer(true)
  let reply = () => {}
  const action = new RecordAction({
    ask: 'Gửi?',
    send: () =>
      new Promise<void>(done => {
        log.push('send')
        reply = done
      }),
  })
  const first = action.run()
  expect(await action.run()).toBe(undefined)
  // `running` is filled only after the question is answered, and `send` is called in the same go.
  // So once this holds, `reply` is the promise's own `done` and no longer the empty function.
  await vi.waitFor(() => expect(action.isRunning).toBe(true))
  expect(await action.run()).toBe(undefined)
  reply()
  expect(await first).toBe(true)
  expect(log).toEqual(['ask Gửi?', 'send'])
})

test.each([AppBarButton, IconButton, TextButton])('two clicks on %o do the same thing, and so do it once', async Button => {
  const send = vi.fn(async () => {})
  const { run } = new RecordAction({ send })
  const { onClick } = Button({ label: 'Xoá', text: 'Xoá', icon: null, onPressed: run }).props
  // Nothing is awaited between the clicks, so the second comes before the first has finished.
  // `run` was taken off its object above, which works only because the action binds its methods.
  for (const click of [{ detail: 1 }, { detail: 2 }]) onClick(click)
  await vi.waitFor(() => expect(send).toHaveBeenCalled())
  expect(send).toHaveBeenCalledOnce()
})
