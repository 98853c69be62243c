import { markFaults } from '~/kit/text_field/faults'

/** What the back-end holds against a code stands under it until a digit changes. */
export function refuseCode(typed: { otp: string }, { name, message }: Error) {
  const { otp } = typed
  if (name !== 'NetworkError') markFaults(() => [typed.otp === otp && [message, 'otp']])
}
