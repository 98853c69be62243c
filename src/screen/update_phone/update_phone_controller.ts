import { makeAutoObservable } from 'mobx'
import { Navigator } from '~/components/navigator/navigator'
import { RecordAction } from '~/components/record_action/record_action'
import { AccountRepository } from '~/data/repository/account_repository'
import { DataAppController } from '~/screen/data_app_controller/data_app_controller'
import { openApp } from '~/screen/login/enter_app'
import { ChooseTypeUserScreen } from '~/screen/screens'

export class UpdatePhoneController {
  phone = ''

  constructor() {
    makeAutoObservable(this)
  }

  readonly updatePhoneProfile = new RecordAction({
    send: () => AccountRepository.updatePhoneProfile({ phoneNumber: this.phone }),
    after: () => {
      if (DataAppController.user.isHost == null) Navigator.push(ChooseTypeUserScreen, { isSecond: true })
      else openApp()
    },
  })
}
