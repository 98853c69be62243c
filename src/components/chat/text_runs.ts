type RunKind = 'mail' | 'link' | keyof typeof PatternStyle
export interface Run {
  text: string
  kind?: RunKind
}

/** Signs around words. Inside a word or a number they are no such signs: "3*4 m", "phong_tro_12". */
const between = (sign: string) => String.raw`(?<![\p{L}\p{N}])(?:${sign})(?=\S)(?:.+?)(?<=\S)(?:${sign})(?![\p{L}\p{N}])`

/** The signs that style the words between them. */
export const PatternStyle = {
  bold: between(String.raw`\*\*|\*`),
  italic: between('_'),
  lineThrough: between('~'),
  code: between('`'),
}
const signs = /^(?:\*\*|[*_~`])|(?:\*\*|[*_~`])$/g

// Prices and dates have dots too, and many forget the blank after a full stop: without a scheme only known ends make a link.
const ends = 'com|vn|net|org|info|edu|gov|io|me|co|app|dev|xyz|top|site|shop|store|online|link|page|tv|asia|biz|gle|gl|ly|be'
const patterns = {
  mail: String.raw`[\w+.-]+@[\w-]+(?:\.[\w-]+)+`,
  link: String.raw`(?:https?:\/\/[^\s/?#]+|(?<![\p{L}\p{N}@.-])(?:[\w-]+\.)+(?:${ends})(?![\p{L}\p{N}-]))(?:[/?#:](?:\S*[^\s.,;:!?)\]}'"])?)?`,
  ...PatternStyle,
}

function splitter(kinds: Partial<Record<RunKind, string>>, flags: string) {
  const names = Object.keys(kinds) as RunKind[]
  const any = new RegExp(names.map(kind => `(?<${kind}>${kinds[kind]})`).join('|'), `gu${flags}`)
  return (text: string) => {
    const runs: Run[] = []
    let end = 0
    for (const { 0: found, index, groups } of text.matchAll(any)) {
      if (index > end) runs.push({ text: text.slice(end, index) })
      runs.push({ text: found, kind: names.find(kind => groups![kind] !== undefined) })
      end = index + found.length
    }
    if (end < text.length) runs.push({ text: text.slice(end) })
    return runs
  }
}

const shown = splitter(patterns, 'is')
/** A text as its bubble shows it: without the signs. */
export const runsOf = (text: string) =>
  shown(text).map(run => (run.kind && run.kind in PatternStyle ? { ...run, text: run.text.replace(signs, '') } : run))
/** The same while it is typed: the signs stay, and no style goes on into the next line. */
export const typedRunsOf = splitter(PatternStyle, '')

/** A link as it can be opened. */
export const addressOf = (link: string) => (/^https?:\/\//i.test(link) ? link : `https://${link}`)

const emoji = String.raw`(?:\p{RI}{2}|[\d#*]\uFE0F?\u20E3|(?![\d#*])\p{Emoji}[\p{EMod}\uFE0F]*(?:[\u{E0020}-\u{E007E}]+\u{E007F})?(?:\u200D\p{Emoji}[\p{EMod}\uFE0F]*)*)`
const emojis = new RegExp(`^${emoji}+$`, 'u')
export const isConsistsOfEmojis = (text: string) => emojis.test(text)
