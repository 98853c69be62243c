/** Hands an address to the app that it belongs to: a browser, the dialler, mail, the store. */
export function openAddress(address: string) {
  if (!/^(https?|tel|sms|mailto|market|itms-apps):/i.test(address)) throw new Error(`Could not launch ${address}`)
  if (/^http/i.test(address)) window.open(address, '_blank', 'noopener')
  else location.href = address
}
