interface Kinds {
  boolean: boolean
  number: number
  string: string
}
/** What the browser has refused to store holds for this run. */
const unstored = new Map<string, unknown>()

function read(key: string): unknown {
  if (unstored.has(key)) return unstored.get(key)
  try {
    return JSON.parse(localStorage.getItem(key) ?? 'null')
  } catch {
    return null
  }
}

/** Small plain settings that survive a restart. A removed or unreadable one, or one of another kind, is null. */
export const SettingsStore = {
  get<K extends keyof Kinds>(key: string, kind: K): Kinds[K] | null {
    const value = read(key)
    return typeof value === kind ? (value as Kinds[K]) : null
  },
  set(key: string, value: boolean | number | string | null) {
    try {
      if (value === null) localStorage.removeItem(key)
      else localStorage.setItem(key, JSON.stringify(value))
      unstored.delete(key)
    } catch {
      unstored.set(key, value)
    }
  },
}
