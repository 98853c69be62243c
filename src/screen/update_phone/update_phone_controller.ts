/*
 * Holds the phone number that is being typed and sends it, then goes on to the choice of user type
 * or straight into the app.
 */
import { makeAutoObservable } from 'mobx'
import { AccountRepository } from '~/data/repository/account_repository'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { ChooseTypeUserScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { openApp } from '~/session/enter_app'

export class UpdatePhoneController {
  phone = ''

  constructor() {
    makeAutoObservable(this)
  }

  readonly updatePhoneProfile = new RecordAction({
    send: () => AccountRepository.updatePhoneProfile({ phoneNumber: this.phone }),
    after: () => {
      // Loose equality catches undefined as well as null; false is an answer already given, so it
      // opens the app.
      if (DataAppController.user.isHost == null) Navigator.push(ChooseTypeUserScreen, { isSecond: true })
      else openApp()
    },
  })
}
