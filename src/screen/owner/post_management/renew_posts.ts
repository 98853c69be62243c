import { compareStructural } from 'mobx'
import { postStatus } from '~/const/status'
import { LostReply } from '~/data/remote/failure'
import { ManageRepository } from '~/data/repository/manage_repository'
import type { MotelPost } from '~/model/motel_post'
import { untilDone } from '~/platform/online'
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
  if (error instanceof LostReply) throw error
}

/** What a post says about its place as that stands today; nothing where its reader may not see the place. */
export async function factsToday({ motelId, towerId }: MotelPost): Promise<Partial<MotelPost>> {
  const load = towerId === null ? ManageRepository.getMotelRoom({ id: motelId }) : ManageRepository.getTower({ id: towerId })
  const place = await (load as Promise<{ data: Place | null }>).catch(unlessRefused)
  return place?.data ? factsOf(place.data) : {}
}

/** Its readers learn what has changed in its place. */
export async function renewPost(id: number) {
  const { data: post } = await ManageRepository.getPostManagement({ id })
  const record = { ...post!, ...(await factsToday(post!)) }
  if (!compareStructural(record, post)) await ManageRepository.updatePostManagement({ id, record: withShares(record) })
}

/** No record of a place names its posts: they are looked for among all of their host. */
async function renewAll(place: Place, status: number, page = 1): Promise<unknown> {
  const isAbout = ({ motelId, towerId }: MotelPost) => (isRoom(place) ? motelId : towerId) === place.id
  const { data } = await ManageRepository.getAllPostManagement({ status, page })
  for (const { id } of data?.items?.filter(isAbout) ?? []) await renewPost(id!).catch(unlessRefused)
  return data?.nextPageUrl && renewAll(place, status, page + 1)
}

let last: Promise<unknown> = Promise.resolve()
/** All posts of a place that has been saved follow it. Nobody waits for that, and a broken line only delays it. */
export function renewPosts(place: Place) {
  const renew = () => Promise.all(postStatus.all.map(({ code }) => renewAll(place, code))).catch(unlessRefused)
  if (place.hasPost) last = last.then(() => untilDone('posts', renew))
}
