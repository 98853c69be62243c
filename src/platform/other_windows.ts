/** Browsers open the app in several windows, which share what is stored, and nothing else. */
const windows = globalThis.document && 'BroadcastChannel' in globalThis ? new BroadcastChannel('stavira') : undefined

export const tellOtherWindows = (message: string) => windows?.postMessage(message)
export const onOtherWindow = (listen: (message: string) => void) =>
  windows?.addEventListener('message', ({ data }) => listen(data))
