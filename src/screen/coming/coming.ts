import { createElement } from 'react'
import { screen } from '~/kit/navigator/navigator'

/** Stands in for a screen that is still to be built, and already says what it will be opened with. */
export const coming = <P extends object = {}>(title: string) =>
  screen<P>(async () => {
    const { ComingScreen } = await import('./coming_screen')
    return { default: () => createElement(ComingScreen, { title }) }
  })
