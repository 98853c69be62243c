import type { Validator } from './form_key'

export const notEmpty: Validator = text => (text ? null : 'Không được để trống')
/** Any ten characters will do. */
export const tenLong: Validator = text => (text.length === 10 ? null : 'Số điện thoại không hợp lệ')
