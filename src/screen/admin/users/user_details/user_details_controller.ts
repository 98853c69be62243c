/*
 * Loads one account, saves its edits and deletes it. Saving sends the merged record and then loads
 * the account again. Leaving asks a question only if something was typed and no load is running.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { askToDrop } from '~/kit/form/keep_while_open'
import { Lifetime } from '~/kit/navigator/lifetime'
import type { Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'

export class UserDetailsController {
  readonly user = new RemoteRecord(() => AdminManageRepository.getUsers({ id: this.id }))
  /** What is stored is then shown, whether the change was taken or not. */
  readonly updateUser = new RecordAction({
    send: async () => AdminManageRepository.updateUser({ id: this.id, record: await this.user.merged() }),
    done: 'Thành công',
    after: () => this.user.load(),
    failed: () => this.user.load(),
  })
  readonly deleteUser = new RecordAction({
    askToDelete: 'Bạn có chắc muốn xoá user này',
    send: () => AdminManageRepository.deleteUsers({ id: this.id }),
    done: 'Thành công',
    // The result 'gone' tells the opener that the account no longer exists.
    after: () => this.route.close('gone'),
    // A failed deletion closes the page as well, but without a result, so the opener can tell the
    // two apart.
    failed: () => this.route.close(),
  })

  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    this.user.load()
    // What was just saved is still to be read back.
    Lifetime.current.question = () => (this.user.hasTyped && !this.user.isLoading ? askToDrop() : undefined)
  }
}
