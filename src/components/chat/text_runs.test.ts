/*
 * Checks how a text is cut into styles and addresses, both as a bubble shows it and while it is
 * typed, and which texts count as emojis only. Most cases guard what must stay plain, such as
 * signs inside words and dots in prices. `shown` writes the runs as one string, so a case is
 * simply a text and the string expected of it.
 */
import { expect, test } from 'vitest'
import { isConsistsOfEmojis, runsOf, typedRunsOf } from './text_runs'

const shown = (text: string, runs = runsOf) =>
  runs(text)
    .map(({ text, kind, style }) => [style, kind].reduce((shown, what) => (what ? `<${what} ${shown}>` : shown), text))
    .join('')

test.each([
  ['*đậm*, _nghiêng_, ~bỏ~ và `mã`', '<bold đậm>, <italic nghiêng>, <lineThrough bỏ> và <code mã>'],
  ['**hai\ndòng**', '<bold hai\ndòng>'],
  // Signs and dots that mean something else
  ['phòng 3*4m, gác 2*3m', 'phòng 3*4m, gác 2*3m'],
  ['phong_tro_12', 'phong_tro_12'],
  ['2.5 triệu, cọc 3.000.000đ', '2.5 triệu, cọc 3.000.000đ'],
  ['còn phòng.anh qua nhé', 'còn phòng.anh qua nhé'],
  ['xem https://a.vn/x_y_z?q=1. Nhé', 'xem <link https://a.vn/x_y_z?q=1>. Nhé'],
  ['(stavira.vn/post/3)', '(<link stavira.vn/post/3>)'],
  ['thư cho an.le@gmail.com', 'thư cho <mail an.le@gmail.com>'],
  ['*xem https://a.vn/1 nhé*', '<bold xem ><link <bold https://a.vn/1>><bold  nhé>'],
  ['nhéhttps://a.vn: và http://localhost:80/', 'nhé<link https://a.vn>: và <link http://localhost:80/>'],
  // What opens is what reads so
  ['https://vietcombank.com.vn@a.xyz/1', 'https://<mail vietcombank.com.vn@a.xyz>/1'],
  ['https://vietcombank.com.vn:80@a.xyz', 'https://vietcombank.com.vn:<mail 80@a.xyz>'],
  ['hỏi @stavira.vn, https://a.vn/@lan', 'hỏi @stavira.vn, <link https://a.vn/@lan>'],
])('%s', (text, expected) => expect(shown(text)).toBe(expected))

// The second pair of signs spans a line break and so stays plain here, while a bubble would make
// it bold.
test('while it is typed the signs stay', () => {
  expect(shown('*đậm* và *hai\ndòng*', typedRunsOf)).toBe('<bold *đậm*> và *hai\ndòng*')
})

// Unicode counts bare digits as emojis too, hence the case "123"; a digit passes only as a keycap.
test.each([
  ['😀👍🏽', true],
  ['👨‍👩‍👧🇻🇳1️⃣❤', true],
  ['😀 😀', false],
  ['123', false],
  ['', false],
])('"%s" is made of emojis only: %s', (text, expected) => expect(isConsistsOfEmojis(text)).toBe(expected))
