const typingIn = () => {
  const field = document.activeElement
  return field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement ? field : null
}

/**
 * The on-screen keyboard never hides the field being typed in. Most browsers shrink the page for it; Safari lays it over
 * the page and pushes that up, so there the app takes the height that is left. Dragging a page puts the keyboard away.
 */
function mindKeyboard() {
  const view = globalThis.visualViewport
  if (!view) return
  let dragging = false
  view.addEventListener('resize', () => {
    if (view.scale !== 1) return
    document.documentElement.style.setProperty('--keyboard', `${Math.round(innerHeight - view.height)}px`)
    scrollTo(0, 0)
    typingIn()?.scrollIntoView({ block: 'nearest' })
  })
  addEventListener('touchmove', () => (dragging = true), { passive: true })
  for (const end of ['touchend', 'touchcancel']) addEventListener(end, () => (dragging = false))
  addEventListener(
    'scroll',
    event => {
      const field = typingIn()
      // What is typed may scroll in a box around its field, which bears this mark.
      const scrolls = field?.closest('[data-typed]') ?? field
      if (dragging && field && event.target !== scrolls) field.blur()
    },
    true,
  )
}
mindKeyboard()
