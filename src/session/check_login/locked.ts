import { createElement } from 'react'
import { type Screen, screen } from '~/kit/navigator/navigator'

/** The screen for those who are logged in; everyone else is asked to log in at its place. */
export const locked = <P extends object>(target: Screen<P>) =>
  screen<P>(async () => {
    const [View, { CheckCustomerLogin }] = await Promise.all([target.load(), import('./check_customer_login')])
    return { default: props => createElement(CheckCustomerLogin, null, createElement(View, props)) }
  })
