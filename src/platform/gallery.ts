interface Wish {
  several?: boolean
  /** Opens the phone's own camera app instead of the gallery. */
  capture?: 'user' | 'environment'
}

/** What the user picks in the gallery, in the order chosen; nothing when they leave it. Call it right from a tap. */
function pick(accept: string, { several = false, capture }: Wish = {}) {
  const input = document.createElement('input')
  input.type = 'file'
  input.accept = accept
  input.multiple = several
  input.hidden = true
  if (capture) input.setAttribute('capture', capture)
  document.body.append(input) // Safari forgets a field that stands nowhere
  return new Promise<File[]>(resolve => {
    input.onchange = input.oncancel = () => {
      resolve([...input.files!])
      input.remove()
    }
    input.click()
  })
}

export const pickImages = () => pick('image/*', { several: true })
export const pickImage = async () => (await pick('image/*'))[0]
export const pickVideo = async () => (await pick('video/*'))[0]
export const takeImage = async (capture: Wish['capture']) => (await pick('image/*', { capture }))[0]
