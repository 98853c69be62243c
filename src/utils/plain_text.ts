/** Without case and without the marks of Vietnamese letters: "Đống Đa" becomes "dong da". */
const plainText = (text: string) => text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '').replaceAll('đ', 'd')

/** An empty search finds everything. */
export const isFound = (search: string, text: string | null | undefined) => plainText(text ?? '').includes(plainText(search))
