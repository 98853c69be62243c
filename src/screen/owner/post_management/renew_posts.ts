import { compareStructural } from 'mobx'
import { postStatus } from '~/const/status'
import { LostReply, NotNow } from '~/data/remote/failure'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { ManageRepository } from '~/data/repository/manage_repository'
import type { MotelPost } from '~/model/motel_post'
import { DraftStore } from '~/platform/draft_store'
import { untilDone } from '~/platform/online'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { factsOf, isRoom, type Place } from './add_update_post_management/post_of_place'

// A post holds a copy of what its room or building says. Here the copy is kept true.

/** In whole dong. */
const share = (money: number | null, percent: number | null) =>
  money === null || percent === null ? null : Math.round((money * percent) / 100)

export const withShares = (post: MotelPost): MotelPost => ({
  ...post,
  moneyCommissionUser: share(post.money, post.percentCommissionCollaborator),
  moneyCommissionAdmin: share(post.money, post.percentCommission),
  hasCollaborator: true,
})

const unlessRefused = (error: unknown) => {
  if (error instanceof LostReply || error instanceof NotNow) throw error
}

/** What a post says about its place as that stands today; nothing where its reader may not see the place. */
export async function factsToday({ motelId, towerId }: MotelPost): Promise<Partial<MotelPost>> {
  const load = towerId === null ? ManageRepository.getMotelRoom({ id: motelId }) : ManageRepository.getTower({ id: towerId })
  const place = await (load as Promise<{ data: Place | null }>).catch(unlessRefused)
  return place?.data ? factsOf(place.data) : {}
}

let turn: Promise<unknown> = Promise.resolve()
/** A post is read and then written as a whole: whatever is written in between would be lost. */
export function inTurn<T>(step: () => Promise<T>) {
  const reply = turn.then(step)
  turn = reply.catch(() => {})
  return reply
}

/** Its readers learn what has changed in its place. */
export const renewPost = (id: number) =>
  inTurn(async () => {
    const { data: post } = await ManageRepository.getPostManagement({ id })
    const record = { ...post!, ...(await factsToday(post!)) }
    if (!compareStructural(record, post)) await ManageRepository.updatePostManagement({ id, record: withShares(record) })
  })

/** A place that has been saved, and whose posts are still to follow it. */
interface Saved {
  at: number
  key: 'motelId' | 'towerId'
  id: number
  /** Whose it is, where an administrator has saved it. */
  hostId?: number | null
}
const KEY = 'POSTS_BEHIND'
const waiting = (): Saved[] => JSON.parse(DraftStore.get(KEY) ?? '[]')
const keep = (places: Saved[]) => DraftStore.set(KEY, places.length ? JSON.stringify(places) : null)

/** No record of a place names its posts: they are looked for among all of their host. */
async function renewAll(place: Saved, status: number, page = 1): Promise<unknown> {
  const { key, id: placeId, hostId } = place
  const { data } = await (hostId
    ? AdminManageRepository.getAllMotelPost({ status, page, userId: hostId })
    : ManageRepository.getAllPostManagement({ status, page }))
  const posts = data?.items?.filter(post => post[key] === placeId) ?? []
  for (const { id } of posts) await renewPost(id!).catch(unlessRefused)
  return data?.nextPageUrl && renewAll(place, status, page + 1)
}
async function renewNext(): Promise<unknown> {
  const [place] = waiting()
  if (!place) return
  for (const { code } of postStatus.all) await renewAll(place, code).catch(unlessRefused)
  await keep(waiting().filter(({ at }) => at !== place.at))
  return renewNext()
}

/** Also at the next start, should the app end before. */
export const renewWaiting = () => untilDone('posts', renewNext)
/** All posts of a place that has been saved follow it. Nobody waits for that, and a broken line only delays it. */
export function renewPosts(place: Place) {
  if (!place.hasPost) return
  const { id, isAdmin } = DataAppController.user
  const hostId = isAdmin && place.userId !== id ? place.userId : undefined
  keep([...waiting(), { at: Date.now(), key: isRoom(place) ? 'motelId' : 'towerId', id: place.id!, hostId }])
  renewWaiting()
}
