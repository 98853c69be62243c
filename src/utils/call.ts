import { openAddress } from '~/platform/other_apps'

export const Call = {
  /** Opens the dialler on a number; on an empty one too. */
  call: (number: string) => openAddress(`tel:${encodeURIComponent(number).replaceAll('%2B', '+')}`),
}
