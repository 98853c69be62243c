/*
 * Fetches the unread counts of several accounts in one request and looks them up by user id; a
 * failed request shows its message and leaves the earlier counts standing.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import type { NotiUser } from '~/data/remote/response_request/notification'
import { AccountRepository } from '~/data/repository/account_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Lifetime } from '~/kit/navigator/lifetime'

/** How many notifications wait in each of the saved accounts. */
export class UnreadCounts {
  private listNotiUser: NotiUser[] = []
  private readonly life = Lifetime.current

  constructor() {
    makeAutoObservable<this, 'listNotiUser'>(this, { listNotiUser: observableRef })
  }

  /**
   * Undefined until the counts have come, and for an id the answer does not hold.
   */
  of(id: number | null) {
    return this.listNotiUser.find(({ userId }) => userId === id)?.notiUnread
  }
  async getAllNotiUser(userIds: string) {
    try {
      const { data } = await this.life.within(AccountRepository.getAllNotiUser({ userIds }))
      runInAction(() => {
        // The array is observed by reference only, so it has to be replaced, not changed in place.
        this.listNotiUser = data ?? []
      })
    } catch (error) {
      LumoAlert.showError((error as Error).message)
    }
  }
}
