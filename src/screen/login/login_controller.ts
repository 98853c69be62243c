/*
 * Carries a login by phone number through two requests: the check of the number, which leads to
 * the page for the code, then the trade of number and code for a token. The same instance is
 * handed to that second page, so `phone` and `otp` are state shared by both screens. With a token,
 * the account is noted among the saved ones and the session starts through `enterApp`.
 */
import { makeAutoObservable } from 'mobx'
import { AccountRepository } from '~/data/repository/account_repository'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import type { User } from '~/model/user'
import { UserLogin } from '~/model/user_login'
import { OtpSignUpScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { enterApp } from '~/session/enter_app'
import { refuseCode } from '~/session/otp/refuse_code'
import { SavedAccounts } from '~/session/saved_accounts'

export class LoginController {
  otp = ''

  constructor(
    private readonly screen: Route,
    public phone = '',
  ) {
    // The route is left unobserved, as it is only compared by identity. The type argument is what
    // lets a private field be named here.
    makeAutoObservable<this, 'screen'>(this, { screen: false })
  }

  /** The reviewers of the app stores get no text messages. */
  get isReviewer() {
    // Without the first test an empty phone would match a variable that is set but empty.
    return this.phone !== '' && this.phone === import.meta.env.VITE_REVIEW_PHONE
  }

  /**
   * Whoever left the page while the request ran has another route on top, and then nothing is
   * pushed.
   */
  readonly checkHasPhoneNumber = new RecordAction({
    send: () => AccountRepository.checkExists({ emailOrPhoneNumber: this.phone, type: 1 }),
    after: () => Navigator.top === this.screen && Navigator.push(OtpSignUpScreen, { controller: this }),
  })

  readonly loginAccount = new RecordAction({
    send: async () => {
      const { data } = await AccountRepository.login({ phoneNumber: this.phone, otp: this.otp })
      if (!data?.token) throw new Error('Có lỗi xảy ra')
      // Not awaited: when saving fails, that is only logged, and the login goes on.
      if (data.user) this.addUserLogin(data.user, data.token).catch(error => console.error('ERROR:', error))
      await enterApp({ token: data.token, id: data.user?.id ?? null })
    },
    failed: error => refuseCode(this, error),
  })

  /** One entry for each user, with the token that came last. */
  private async addUserLogin(user: User, token: string) {
    const { name, phoneNumber, email, avatarImage, id, isHost, isAdmin } = user
    const account = UserLogin({ name, phoneNumber, email, token, avatarImage, id, isHost, isAdmin })
    // `findIndex` gives -1 for a user not saved yet, who is added; a user found at 2 has that
    // entry replaced, old token included.
    const known = (await SavedAccounts.list()).findIndex(saved => saved.id === id)
    await (known < 0 ? SavedAccounts.add(account) : SavedAccounts.replaceAt(known, account))
    await DataAppController.getUserLogin()
  }
}
