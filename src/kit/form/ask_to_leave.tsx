import { useBack, useRoute } from '~/kit/navigator/navigator_view'
import { askToDrop } from './keep_while_open'

/** Stands where something was chosen that the record does not hold yet: whoever goes back is asked before that drops it. */
export function AskToLeave() {
  const route = useRoute()
  useBack(async () => {
    if ((await (route.life.question?.() ?? askToDrop())) === true) route.close()
  })
  return null
}
