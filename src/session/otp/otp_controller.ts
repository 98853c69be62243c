import { makeAutoObservable } from 'mobx'
import { AccountRepository } from '~/data/repository/account_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'

const WAIT = 30

/** Asks for one-time codes, and counts down to when the next one may be asked for. */
export class OtpController {
  countdown = WAIT
  private next = 0 // by the clock: a phone stops the timers while its owner reads the message
  private timer?: ReturnType<typeof setInterval>

  constructor(
    private readonly phone: string,
    private readonly isWithdrawal: boolean,
  ) {
    makeAutoObservable<OtpController, 'timer'>(this, { timer: false })
  }

  async send() {
    this.next = Date.now() + WAIT * 1000
    this.run()
    try {
      await (this.isWithdrawal ? AccountRepository.sendOtpWithdraw() : AccountRepository.sendOtp({ phoneNumber: this.phone }))
      LumoAlert.showSuccess('Đã gửi mã OTP')
    } catch (error) {
      LumoAlert.showError((error as Error).message)
    }
  }
  resend() {
    if (!this.countdown) this.send()
  }

  /** Ticks while the field is shown. */
  run() {
    this.stop()
    if (!this.next) return
    this.tick()
    this.timer = setInterval(() => this.tick(), 1000)
  }
  stop() {
    clearInterval(this.timer)
  }
  private tick() {
    this.countdown = Math.max(0, Math.round((this.next - Date.now()) / 1000))
    if (!this.countdown) this.stop()
  }
}
