/**
 * Takes the focus from the current field, whereupon a phone puts its on-screen keyboard away.
 */
export const KeyboardUtil = {
  hideKeyboard() {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur()
  },
}
