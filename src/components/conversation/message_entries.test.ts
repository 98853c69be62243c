/*
 * Checks how `MessageEntries` orders, merges and drops messages. Each case starts from the same
 * three stored messages, applies its steps and compares the ids, newest first, as one string.
 */
import { expect, test } from 'vitest'
import type { ChatMessage } from '~/components/chat/chat_message'
import { MessageEntries } from './message_entries'

/** "a3": message a, stored at second 3. */
const stored = (...names: string[]): ChatMessage[] =>
  names.map(name => ({
    id: name[0]!,
    createdAt: Number(name.slice(1)) * 1000,
    type: 'text',
    text: name,
    author: { id: '1' },
    status: 'seen',
  }))
/**
 * Second 99 is later than any stored message here; the time from the back-end must replace it for
 * the message to find its place.
 */
const own = (id: string): ChatMessage => ({ ...stored(`${id}99`)[0]!, status: 'sending' })

test.each<[string, (entries: MessageEntries) => void, string]>([
  [
    'the same live message twice',
    entries => {
      entries.receive(stored('d4'))
      entries.receive(stored('d4'))
    },
    'dcba',
  ],
  [
    'a live message that overtook an older one',
    entries => {
      entries.receive(stored('e5'))
      entries.receive(stored('d4'))
    },
    'edcba',
  ],
  [
    'an answer while an own message is on its way: the back-end had that one first',
    entries => {
      entries.write(own('x'))
      entries.receive(stored('e5'))
      // x leaves the top and goes below e5 but above c3, by its stored second 4.
      entries.receive(stored('x4'))
    },
    'excba',
  ],
  [
    'own messages of which the first failed: it stands below all that was sent',
    entries => {
      entries.write(own('x'))
      entries.write(own('y'))
      // Unsent rows are passed over when a place is sought: y4 goes before c3, d5 before y4, and x
      // stays on top.
      entries.change('x', { status: 'error' })
      entries.receive(stored('y4'))
      entries.receive(stored('d5'))
    },
    'xdycba',
  ],
  [
    'an own message whose reply was lost, found in the newest page',
    entries => {
      entries.write(own('x'))
      entries.change('x', { status: 'error' })
      entries.catchUp(stored('e5', 'x4', 'c3'), entries.sent, false)
    },
    'excba',
  ],
  ['an older page that repeats what is here', entries => entries.receiveOlder(stored('b2', 'a1', 'z0')), 'cbaz'],
  [
    'a break: one was taken back meanwhile, another one arrives before the page does',
    entries => {
      // Taken before f arrives, so f is not mistaken for a removed message; b is, since the page
      // reaches down to a1 without it.
      const before = entries.sent
      entries.receive(stored('f6'))
      entries.catchUp(stored('e5', 'd4', 'c3', 'a1'), before, false)
    },
    'fedca',
  ],
])('%s', (_, happens, shown) => {
  const entries = new MessageEntries()
  entries.catchUp(stored('c3', 'b2', 'a1'), [], false)
  happens(entries)
  expect(entries.rows.map(({ id }) => id).join('')).toBe(shown)
})
