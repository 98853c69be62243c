/*
 * Keeps whether the user is a host or a guest, guest at first, and saves it. After saving, it
 * fetches the badge before the app opens.
 */
import { makeAutoObservable } from 'mobx'
import { AccountRepository } from '~/data/repository/account_repository'
import { RecordAction } from '~/kit/record_action/record_action'
import { getBadgeSoon, openApp } from '~/session/enter_app'

export class ChooseTypeUserController {
  isHost = false

  constructor() {
    makeAutoObservable(this)
  }

  choose(isHost: boolean) {
    this.isHost = isHost
  }

  readonly updateHost = new RecordAction({
    send: async () => {
      await AccountRepository.updateHost({ isHost: this.isHost })
      await getBadgeSoon()
    },
    after: openApp,
  })
}
