import { useController } from '~/kit/navigator/navigator_view'
import type { RemoteRecord } from './remote_record'

/**
 * For the page that a record has to itself: whatever fails there, it then shows what stands there now. A record that is gone
 * takes the page with it.
 */
export const useRenewal = (record?: RemoteRecord<any>) =>
  useController(route => {
    route.record = record
    if (record) record.onGone = () => route.close('deleted')
  })
