/*
 * Holds one contract for a renter and carries out what they can do with it: pay, ask for changes,
 * or ask for an extension. Both kinds of request end in tellHost, which writes to the host by chat
 * and keeps a failed message so that a retry carries the same id. The contract is loaded on
 * construction, and the getters and senders assume that it has arrived.
 */
import { observable } from 'mobx'
import { representativeOf } from '~/components/contract/representative'
import { ChatRepository } from '~/data/repository/chat_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { ConfirmDialog } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { ContractPaymentScreen } from './screens'

export class UpdateContractController {
  readonly contract = new RemoteRecord(() => UserManageRepository.getContractUser({ id: this.id }))
  /** What the renter would like to have changed; it stays until it is sent. */
  readonly wish = observable({ text: '' })

  readonly askForChange = new RecordAction({
    // Text of spaces alone counts as empty.
    checks: () => [!this.wish.text.trim() && ['Nhập nội dung chỉnh sửa', 'text']],
    send: () => this.tellHost(`Yêu cầu chỉnh sửa hợp đồng: ${this.wish.text}`),
    done: 'Đã gửi cho chủ nhà',
    after: () => {
      this.wish.text = ''
    },
  })
  readonly askForExtension = new RecordAction({
    ask: () =>
      Navigator.push(ConfirmDialog, {
        title: 'Yêu cầu gia hạn hợp đồng',
        text: 'Bạn muốn gia hạn hợp đồng chứ?',
        no: 'Suy nghĩ lại',
        yes: 'Gửi',
        stays: true,
      }),
    send: () => this.tellHost('Yêu cầu gia hạn hợp đồng'),
    done: 'Đã gửi cho chủ nhà',
  })

  /** The last one that no reply has come to. The back-end knows it by its id, should it have arrived all the same. */
  private letter?: { content: string; id: string }

  constructor(private readonly id: number) {
    this.contract.load()
  }

  /** Hosts read such requests among their messages. */
  private async tellHost(text: string) {
    // Throws when the contract has not been loaded, so requests belong to a page that already
    // shows it.
    const { host, motel } = this.contract.value!
    const content = `${text} (phòng ${motel?.motelName ?? ''})`
    // A new id is made only when the content differs from the unanswered letter. After a failure
    // with "Đổi ngày" the same words reuse the id; "Đổi giá" gets another.
    if (this.letter?.content !== content) this.letter = { content, id: crypto.randomUUID() }
    await ChatRepository.chatPerson({ userId: host?.id ?? null, ...this.letter })
    // Reached only when the call succeeded; a rejection leaves the letter for the retry. Without
    // this, asking for the same thing again later would pass for the old message.
    this.letter = undefined
  }

  get isRepresent() {
    // The number must be present: two missing numbers would otherwise be equal and make anyone the
    // representative.
    const phone = representativeOf(this.contract.value!)?.phoneNumber
    return !!phone && phone === DataAppController.user.phoneNumber
  }
  async pay() {
    // The user is looked up first because isRepresent compares with their phone number.
    if (!(await DataAppController.findUser())) return
    if (!this.isRepresent) return LumoAlert.showError('Bạn không phải người đại diện')
    await this.contract.refreshAfter(Navigator.push(ContractPaymentScreen, { contract: this.contract.value! }))
  }
}
