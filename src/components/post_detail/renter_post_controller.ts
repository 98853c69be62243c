/*
 * Starts loading one post as soon as it is made, and counts calls through a second endpoint.
 */
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { RemoteRecord } from '~/kit/record_page/remote_record'

export type Endpoint<T> = (call: { id: number }) => Promise<T>

export class RenterPostController<T extends object> {
  readonly post: RemoteRecord<T>

  constructor(
    private readonly id: number,
    get: Endpoint<{ data: T | null }>,
    private readonly count: Endpoint<unknown>,
  ) {
    this.post = new RemoteRecord(() => get({ id }))
    this.post.load()
  }

  /**
   * Returns at once; a failed count ends in an alert, not in the caller.
   */
  countCall() {
    this.count({ id: this.id }).catch((error: Error) => LumoAlert.showError(error.message))
  }
}
