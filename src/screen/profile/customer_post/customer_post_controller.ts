import { keptRecord } from '~/kit/form/kept_record'
import type { Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import type { RemoteRecord } from '~/kit/record_page/remote_record'
import type { Fault } from '~/kit/text_field/faults'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

interface Calls<T> {
  get: (id: number) => Promise<{ data: T | null }>
  add: (post: T) => Promise<{ data: T | null }>
  update: (id: number, post: T) => Promise<{ data: T | null }>
  /** What is wrong, in the order in which it is told. */
  faults: (post: T) => Fault[]
  /** Before it is sent. */
  prepare?: () => Promise<unknown>
}

/** A post that a renter writes, or changes later: it waits for the administrators' approval, whatever is written here. */
export class CustomerPostController<T extends { id: number | null }> {
  readonly post: RemoteRecord<T>
  readonly save: RecordAction

  /** `start`: what a new post begins with. `kind` tells what was kept of one kind from the others. */
  constructor(
    route: Route,
    kind: string,
    readonly id: number | undefined,
    start: T,
    { get, add, update, faults, prepare }: Calls<T>,
  ) {
    this.post = id === undefined ? keptRecord(kind, start) : keptRecord(`${kind} ${id}`, () => get(id))
    this.save = new RecordAction({
      ask: id === undefined ? 'Bạn có chắc muốn thêm bài đăng này' : 'Bạn có chắc muốn cập nhật bài đăng này',
      checks: () => faults(this.post.value!),
      send: async (): Promise<unknown> => {
        await prepare?.()
        const post = await this.post.merged()
        return id === undefined ? add(post) : update(id, post)
      },
      done: 'Thành công',
      after: () => route.close(),
    })
  }
  get buttons() {
    return [{ text: this.id === undefined ? 'Thêm bài đăng' : 'Chỉnh sửa bài đăng', press: this.save }]
  }
}

/** Whom the readers of a new post can call. */
export const ownNumber = () => DataAppController.badge.currentUser?.phoneNumber ?? ''
