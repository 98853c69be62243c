export interface Run {
  text: string
  kind?: 'mail' | 'link'
  style?: keyof typeof PatternStyle
}

const between = (sign: string) => String.raw`(?:${sign})(?=\S)(?:.*?\S)(?:${sign})(?![\p{L}\p{N}])`

/** The signs that style the words between them. */
export const PatternStyle = {
  bold: between(String.raw`\*\*|\*`),
  italic: between('_'),
  lineThrough: between('~'),
  code: between('`'),
}
const signs = /^(?:\*\*|[*_~`])|(?:\*\*|[*_~`])$/g

/**
 * Nothing begins inside a word or a number, nor right after it: "3*4 m", "phong_tro_12". Older browsers can't look back: it is
 * found as a whole, and passed over. Only an address is often pasted right behind one.
 */
const word = String.raw`@?(?:(?!https?:\/\/)[\p{L}\p{N}])+[*_~\x60]*`

// Prices and dates have dots too, and many forget the blank after a full stop: without a scheme only known ends make a link.
const ends = 'com|vn|net|org|info|edu|gov|io|me|co|app|dev|xyz|top|site|shop|store|online|link|page|tv|asia|biz|gle|gl|ly|be'
const host = String.raw`(?:https?:\/\/[\p{L}\p{N}_-]+(?:\.[\p{L}\p{N}_-]+)*|(?:[\w-]+\.)+(?:${ends})(?![\p{L}\p{N}-]))`
const addresses = {
  mail: String.raw`[\w+.-]+@[\w-]+(?:\.[\w-]+)+`,
  // What stands before an "@" is no host, though it may read like that of a bank.
  link: String.raw`${host}(?![^\s/?#]*@)(?::\d+)?(?:[/?#](?:\S*[^\s.,;:!?)\]}'"])?)?`,
}

function splitter<K extends string>(kinds: Record<K, string>, flags: string) {
  const names = Object.keys(kinds) as K[]
  const any = new RegExp([...names.map(kind => `(?<${kind}>${kinds[kind]})`), word].join('|'), `gu${flags}`)
  return (text: string) => {
    const runs: { text: string; found?: K }[] = []
    let end = 0
    for (const { 0: run, index, groups } of text.matchAll(any)) {
      const found = names.find(kind => groups![kind] !== undefined)
      if (!found) continue
      if (index > end) runs.push({ text: text.slice(end, index) })
      runs.push({ text: run, found })
      end = index + run.length
    }
    if (end < text.length) runs.push({ text: text.slice(end) })
    return runs
  }
}

const split = splitter({ ...addresses, ...PatternStyle }, 'is')
const splitAddresses = splitter(addresses, 'i')
const splitTyped = splitter(PatternStyle, '')

/** A text as its bubble shows it: without the signs. An address can be opened between them, too. */
export const runsOf = (text: string): Run[] =>
  split(text).flatMap(({ text, found }) => {
    if (!found || found === 'mail' || found === 'link') return { text, kind: found }
    return splitAddresses(text.replace(signs, '')).map(run => ({ text: run.text, kind: run.found, style: found }))
  })
/** The same while it is typed: the signs stay, and no style goes on into the next line. */
export const typedRunsOf = (text: string): Run[] => splitTyped(text).map(({ text, found }) => ({ text, style: found }))

/** A link as it can be opened. */
export const addressOf = (link: string) => (/^https?:\/\//i.test(link) ? link : `https://${link}`)

const emoji = String.raw`(?:\p{RI}{2}|[\d#*]\uFE0F?\u20E3|(?![\d#*])\p{Emoji}[\p{EMod}\uFE0F]*(?:[\u{E0020}-\u{E007E}]+\u{E007F})?(?:\u200D\p{Emoji}[\p{EMod}\uFE0F]*)*)`
const emojis = new RegExp(`^${emoji}+$`, 'u')
export const isConsistsOfEmojis = (text: string) => emojis.test(text)
