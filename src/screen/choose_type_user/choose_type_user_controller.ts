import { makeAutoObservable } from 'mobx'
import { RecordAction } from '~/components/record_action/record_action'
import { AccountRepository } from '~/data/repository/account_repository'
import { DataAppController } from '~/screen/data_app_controller/data_app_controller'
import { openApp } from '~/screen/login/enter_app'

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
      await DataAppController.getBadge()
    },
    after: openApp,
  })
}
