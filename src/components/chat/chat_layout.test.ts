/*
 * Checks which messages get a time, a name or the end of a group, that untouched entries are
 * reused, and how moments are written. Conversations are given as short lines, oldest first, and
 * the results are read back in that order.
 */
import { expect, test } from 'vitest'
import { chatLayout, getVerboseDateTimeRepresentation } from './chat_layout'
import type { ChatMessage } from './chat_message'

/**
 * Local time, 43,200 seconds before midnight: the messages at 43195 and 43205 are ten seconds
 * apart but on different days.
 */
const noon = new Date(2024, 6, 20, 12).getTime()
/** "you 61 text": whose message, how many seconds after noon, and its kind. */
const message = (line: string, at: number): ChatMessage => {
  const [who, seconds, type = 'text'] = line.split(' ')
  const common = { id: `${at}`, author: { id: who! }, createdAt: noon + Number(seconds) * 1000 }
  return type === 'text' ? { ...common, type, text: '' } : { ...common, type: 'image', uri: '' }
}
/** What stands around each message: "time", the author's "name", and what ends its group. */
const around = (lines: string[]) => {
  // The layout takes the newest first, hence the reversal here and the second one at the end.
  const messages = lines.map(message).reverse()
  return chatLayout()(messages, 'me')
    .map(({ isDated, showName, nextMessageInGroup }) =>
      [isDated && 'time', showName && 'name', !nextMessageInGroup && 'end'].filter(Boolean).join(' '),
    )
    .reverse()
}

// The limits are tried from both sides: 899 seconds after the last message brings no time, while
// 900, from 899 to 1799, does.
test.each([
  ['one message', ['you 0'], ['time name end']],
  ['a minute makes a group', ['you 0', 'you 59'], ['time name', 'end']],
  ['and more than one ends it', ['you 0', 'you 61'], ['time name end', 'name end']],
  ['a quarter of an hour is told', ['me 0', 'me 899', 'me 1799'], ['time end', 'end', 'time end']],
  ['so is another day', ['me 43195', 'me 43205'], ['time', 'time end']],
  ['a name waits for the first text', ['you 0 image', 'you 5 image', 'you 9', 'you 12'], ['time', '', 'name', 'end']],
  ['own ones bear none', ['you 0 image', 'me 5', 'you 9'], ['time end', 'end', 'name end']],
])('%s', (_, lines, expected) => expect(around(lines)).toEqual(expected))

test('what a new message does not touch keeps its entry', () => {
  // One function for both calls, since the known entries live inside it and are found by the
  // message objects themselves.
  const layOut = chatLayout()
  const messages = ['you 0', 'you 100', 'me 200'].map(message).reverse()
  const before = layOut(messages, 'me')
  const after = layOut([message('me 210', 3), ...messages], 'me')
  // Dropping the new message lines the rest up with `before`. Only the former newest is made anew,
  // as it now has a newer neighbour.
  expect(after.slice(1).map((entry, at) => entry === before[at])).toEqual([false, true, true])
})

test('today needs no date', () => {
  const now = new Date()
  // Changes just the time of day, so the date stays today's.
  now.setHours(9, 5)
  expect(getVerboseDateTimeRepresentation(now)).toBe('09:05')
  expect(getVerboseDateTimeRepresentation(new Date(2024, 6, 20, 0, 30))).toBe('20 thg 7, 00:30')
})
