import { runInAction } from 'mobx'

/** Ties a field to the text that it edits: `<LumoTextField {...bound(controller, 'phone')} />` in an observer. */
export const bound = <K extends string>(owner: { [N in K]: string | null }, key: K) => ({
  value: owner[key],
  onChanged: (text: string) =>
    runInAction(() => {
      owner[key] = text
    }),
})
