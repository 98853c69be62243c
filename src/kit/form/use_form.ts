import { useState } from 'react'
import { useController } from '~/kit/navigator/navigator_view'
import { FormKey } from '~/kit/text_field/form_key'
import { askToDrop } from './keep_while_open'

/**
 * The form of this page or dialog. Whoever goes back from it is asked before that drops what he typed or chose, also where no
 * draft is kept (`keepWhileOpen`).
 */
export function useForm(given?: FormKey) {
  const [formKey] = useState(() => given ?? new FormKey())
  useController(route => {
    route.life.question ??= () => ((route.record?.hasTyped ?? formKey.typed.size) ? askToDrop() : undefined)
  })
  return formKey
}
