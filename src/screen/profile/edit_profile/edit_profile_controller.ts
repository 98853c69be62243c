/*
 * Holds the state behind the account form and decides how it is saved. The user passed in is
 * copied into a record, the form's fields write into that copy, and saving merges the record and
 * sends it either as an identity check or as a plain profile update. Which of the two applies is
 * settled once, in the constructor, from the KYC status and from how the form was opened.
 */
import { toJS } from 'mobx'
import { addressLine } from '~/components/address/address_field'
import { chooseAddress } from '~/components/address/choose_address'
import { userSex } from '~/const/people'
import { kycStatus } from '~/const/status'
import { done } from '~/data/remote/done'
import { AccountRepository } from '~/data/repository/account_repository'
import { keepEdits } from '~/kit/form/keep_while_open'
import type { Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { write } from '~/kit/text_field/bound'
import type { Fault } from '~/kit/text_field/faults'
import type { User } from '~/model/user'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/**
 * Makes sure that the sex is a code the choice field can show. A missing one counts as 0, and a
 * code that userSex.all does not list becomes 2, so a stored 7 that is not listed turns into 2.
 */
const withSex = (user: User) => {
  const sex = user.sex ?? 0
  return { ...user, sex: userSex.all.some(({ code }) => code === sex) ? sex : 2 }
}

export class EditProfileController {
  readonly profile = new RemoteRecord(async () => {
    const { data } = await AccountRepository.getBadge()
    // A reply without a user gives null rather than a half-filled record. The sex is adjusted as
    // in the constructor, so both sources of the record agree.
    return { data: data?.currentUser ? withSex(data.currentUser) : null }
  })
  /**
   * Read from the record just after it has received the user, so the form and the faults below
   * look at the record's own object.
   */
  readonly editedUser: User
  /** Its identity was never checked, or was refused: it can be sent. */
  readonly isOpen: boolean
  readonly isShown: boolean
  readonly save: RecordAction
  private addressDetail = ''

  constructor(route: Route, user: User, isKyc?: boolean) {
    // toJS gives a plain copy of an observable user, so typing in the form does not change the
    // user that the caller still shows.
    this.profile.receive(withSex(toJS(user)))
    this.editedUser = this.profile.value!
    // The status and the purpose are part of the key, so edits begun under one status are not
    // mixed with those begun under another.
    keepEdits(`PROFILE_FORM ${user.kycStatus} ${!!isKyc}`, this.profile)
    const isNew = user.kycStatus === kycStatus.none
    const isRefused = user.kycStatus === kycStatus.refused
    this.isOpen = isNew || isRefused
    this.isShown = !isNew || !!isKyc
    // A refused identity is sent again even from the ordinary edit form. A new one is sent only
    // when the form was opened for it; without isKyc the same user just gets a profile update.
    const isSent = isRefused || (isNew && !!isKyc)
    this.save = new RecordAction<[], unknown>({
      // Without an identity to send, the missing pictures or number must not hold up a simple
      // change of name or email.
      checks: () => (isSent ? this.faults() : []),
      send: async () => {
        const record = await this.profile.merged()
        return isSent ? done(AccountRepository.kycUser({ record })) : AccountRepository.updateProfile({ record })
      },
      after() {
        DataAppController.getBadge()
        route.close()
      },
      failed: () => DataAppController.getBadge(), // it may have arrived
    })
  }

  /**
   * Each entry is false when the field is filled, else a message with the name of its field. Those
   * names match the `at` of the form's inputs.
   */
  private faults(): Fault[] {
    const { userName, permanentAddress, cmndNumber, faceImage, cmndBackImageUrl, cmndFrontImageUrl } = this.editedUser
    return [
      !userName && ['Họ và tên không được để trống', 'userName'],
      !permanentAddress && ['Vui lòng chọn địa chỉ', 'permanentAddress'],
      !cmndNumber && ['Số CMND/CCCD không được để trống', 'cmndNumber'],
      !faceImage && ['Vui lòng chụp ảnh chân dung', 'faceImage'],
      !cmndFrontImageUrl && ['Vui lòng chọn ảnh CMND/CCCD', 'cmndFrontImageUrl'],
      !cmndBackImageUrl && ['Vui lòng chọn ảnh CMND/CCCD', 'cmndBackImageUrl'],
    ]
  }

  /** It is kept as one text. */
  chooseAddress = async () => {
    const address = await chooseAddress(this.addressDetail)
    // Closing the chooser without an address leaves both the detail and the permanent address as
    // they were.
    if (!address) return
    this.addressDetail = address.addressDetail
    write(this.editedUser, 'permanentAddress', addressLine(address))
  }
}
