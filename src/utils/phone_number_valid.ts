export const PhoneNumberValid = {
  /** What is wrong with a phone number, in the words for the user; null where it is good. */
  validateMobile(text: string) {
    if (!text) return 'Hãy nhập số điện thoại'
    return /^(?:[+0]9)?[0-9]{10,12}$/.test(text) ? null : 'Số điện thoại không hợp lệ'
  },
}
