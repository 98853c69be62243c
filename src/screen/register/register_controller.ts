import { makeAutoObservable } from 'mobx'
import { LostReply } from '~/data/remote/failure'
import { AccountRepository } from '~/data/repository/account_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { ChooseTypeUserScreen, OtpRegisterScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { type Login, openApp, startSession } from '~/session/enter_app'
import { refuseCode } from '~/session/otp/refuse_code'
import { UserInfo } from '~/utils/user_info'

export class RegisterController {
  name = ''
  otp = ''
  /** The number whose account exists by now. Where only its login has failed, the next try does no more than that. */
  private registered?: string
  /** Then the account may exist though its registration seemed to fail. */
  private isReplyLost = false

  constructor(
    private readonly screen: Route,
    public phone = '',
  ) {
    makeAutoObservable<this, 'screen' | 'registered' | 'isReplyLost'>(this, {
      screen: false,
      registered: false,
      isReplyLost: false,
    })
  }

  readonly checkHasPhoneNumber = new RecordAction({
    send: () => AccountRepository.checkExists({ emailOrPhoneNumber: this.phone, referralCode: '', type: 0 }),
    after: () => Navigator.top === this.screen && Navigator.push(OtpRegisterScreen, { controller: this }),
  })

  readonly onSignUp = new RecordAction({
    send: async () => {
      let login: Login | undefined
      if (this.registered !== this.phone) {
        login = await this.register()
        this.registered = this.phone
        LumoAlert.showSuccess('Đăng ký thành công')
      }
      await this.enter(login ?? (await this.login()))
    },
    failed: error => refuseCode(this, error),
  })

  /** Gives the login, where only that could tell that the account is there. */
  private async register() {
    const { name, phone: phoneNumber, otp } = this
    try {
      await AccountRepository.register({ name, phoneNumber, otp, referralCode: '' })
    } catch (error) {
      this.isReplyLost ||= error instanceof LostReply
      const login = this.isReplyLost && (await this.login().catch(() => null))
      if (!login) throw error
      return login
    }
  }
  /** The code of the registration serves once more. */
  private async login(): Promise<Login> {
    const { data } = await AccountRepository.login({ phoneNumber: this.phone, otp: this.otp })
    if (!data?.token) throw new Error('Có lỗi xảy ra')
    return { token: data.token, id: data.user?.id ?? null }
  }
  private async enter(login: Login) {
    await startSession(login)
    if (DataAppController.user.isHost != null) openApp()
    else if (UserInfo.token) Navigator.push(ChooseTypeUserScreen)
  }
}
