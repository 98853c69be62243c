import { observable, reaction, runInAction } from 'mobx'
import { UserInfo } from '~/utils/user_info'

/** Hearts that were given or taken back since the lists were loaded: all of them show it at once. */
const changed = observable.map<number, boolean>()
reaction(
  () => UserInfo.token,
  () => changed.clear(),
)

export const setHeart = (postId: number, isOn: boolean) => runInAction(() => changed.set(postId, isOn))
/** Only room posts have one; other records may bear the same ids. */
export const hasHeart = (post: { id?: number | null; isFavorite?: boolean | null }) =>
  'isFavorite' in post && (changed.get(post.id!) ?? post.isFavorite === true)
