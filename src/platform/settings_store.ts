/** Small plain settings that survive a restart. A removed or unreadable one is null. */
export const SettingsStore = {
  get<T extends boolean | number | string>(key: string): T | null {
    try {
      return JSON.parse(localStorage.getItem(key) ?? 'null')
    } catch {
      return null
    }
  },
  set(key: string, value: boolean | number | string | null) {
    if (value === null) localStorage.removeItem(key)
    else localStorage.setItem(key, JSON.stringify(value))
  },
}
