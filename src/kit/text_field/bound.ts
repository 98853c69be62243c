import { runInAction } from 'mobx'
import { numberIn } from './thousands'

/** Ties a field to the text that it edits: `<LumoTextField {...bound(controller, 'phone')} />` in an observer. */
export const bound = <K extends string>(owner: { [N in K]: string | null }, key: K) => ({
  value: owner[key],
  onChanged: (text: string) =>
    runInAction(() => {
      owner[key] = text
    }),
})

/** The same for a number. `empty` is what an emptied field means. */
export const boundNumber = <K extends string>(owner: { [N in K]: number | null }, key: K, empty: number | null = null) => ({
  value: owner[key],
  onChanged: (text: string) =>
    runInAction(() => {
      owner[key] = numberIn(text) ?? empty
    }),
})
