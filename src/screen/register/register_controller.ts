import { makeAutoObservable } from 'mobx'
import { AccountRepository } from '~/data/repository/account_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { ChooseTypeUserScreen, OtpRegisterScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { openApp, startSession } from '~/session/enter_app'
import { UserInfo } from '~/utils/user_info'

export class RegisterController {
  name = ''
  phone = ''
  otp = ''
  /** The number whose account exists by now. Where only its login has failed, the next try does no more than that. */
  private registered?: string

  constructor(private readonly screen: Route) {
    makeAutoObservable<this, 'screen'>(this, { screen: false })
  }

  readonly checkHasPhoneNumber = new RecordAction({
    send: () => AccountRepository.checkExists({ emailOrPhoneNumber: this.phone, referralCode: '', type: 0 }),
    after: () => Navigator.top === this.screen && Navigator.push(OtpRegisterScreen, { controller: this }),
  })

  readonly onSignUp = new RecordAction({
    send: async () => {
      const { name, phone: phoneNumber, otp } = this
      if (this.registered !== phoneNumber) {
        await AccountRepository.register({ name, phoneNumber, otp, referralCode: '' })
        this.registered = phoneNumber
        LumoAlert.showSuccess('Đăng ký thành công')
      }
      await this.loginAccount()
    },
  })

  /** The code of the registration serves once more. */
  private async loginAccount() {
    const { data } = await AccountRepository.login({ phoneNumber: this.phone, otp: this.otp })
    if (!data?.token) throw new Error('Có lỗi xảy ra')
    await startSession(data.token)
    if (DataAppController.user.isHost != null) openApp()
    else if (UserInfo.token) Navigator.push(ChooseTypeUserScreen)
  }
}
