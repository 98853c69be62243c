import { makeAutoObservable, runInAction } from 'mobx'
import { AccountRepository } from '~/data/repository/account_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'

const WAIT = 30

/** Asks for one-time codes, and counts down to when the next one may be asked for. */
export class OtpController {
  countdown = WAIT
  /** The last request for a code has failed: none is on its way. */
  hasFailed = false
  /** By two clocks: a sleeping phone stops the one, its owner may set the other. */
  private since?: { run: number; clock: number }
  private timer?: ReturnType<typeof setInterval>

  constructor(
    private readonly phone: string,
    private readonly isWithdrawal: boolean,
  ) {
    makeAutoObservable<OtpController, 'timer' | 'since'>(this, { timer: false, since: false })
  }

  async send() {
    this.since = { run: performance.now(), clock: Date.now() }
    this.hasFailed = false
    this.run()
    try {
      await (this.isWithdrawal ? AccountRepository.sendOtpWithdraw() : AccountRepository.sendOtp({ phoneNumber: this.phone }))
      LumoAlert.showSuccess('Đã gửi mã OTP')
    } catch (error) {
      runInAction(() => {
        this.hasFailed = true
      })
      LumoAlert.showError((error as Error).message)
    }
  }
  resend() {
    if (!this.countdown) this.send()
  }

  /** Ticks while the field is shown. */
  run() {
    this.stop()
    if (!this.since) return
    this.tick()
    this.timer = setInterval(() => this.tick(), 1000)
  }
  stop() {
    clearInterval(this.timer)
  }
  private tick() {
    const { run, clock } = this.since!
    const passed = Math.max(performance.now() - run, Date.now() - clock) / 1000
    this.countdown = Math.max(0, Math.round(WAIT - passed))
    if (!this.countdown) this.stop()
  }
}
