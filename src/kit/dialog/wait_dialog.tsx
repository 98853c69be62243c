/*
 * Shows a loading sign over the page and closes its own route, without a result, as soon as the
 * given promise settles.
 */
import { useEffect } from 'react'
import { LumoLoadingWidget } from '~/kit/loading/loading_widget'
import { useBack, useRoute } from '~/kit/navigator/navigator_view'
import { DialogFrame } from './dialog_frame'

/** Stays until what it waits for is over, well or not. */
export default function WaitDialog({ text, until }: { text: string; until: Promise<unknown> }) {
  const route = useRoute()
  // The empty handler takes the place of closing on Back.
  useBack(() => {})
  useEffect(() => {
    const close = () => route.close()
    until.then(close, close)
  }, [until, route])
  return (
    <DialogFrame title={text} centred>
      <p>
        <LumoLoadingWidget size={40} />
      </p>
    </DialogFrame>
  )
}
