/*
 * Checks which screen `firstScreen` picks for each kind of user, and which tab the home screen
 * starts on.
 */
import { expect, test } from 'vitest'
import { MotelRented, User } from '~/model/user'
import { ChooseTypeUserScreen, NavigatorApp, UpdatePhoneScreen } from '~/screen/screens'
import { firstScreen } from './first_screen'

const home = { screen: NavigatorApp, selectedIndex: 0 }
/**
 * Complete on purpose: each case below overrides only what it is about.
 */
const host = { id: 7, phoneNumber: '0902000001', isHost: true }

// The last case fixes the order of the checks: the phone number is asked for before the type.
test.each([
  ['a guest, or someone whose data did not arrive', null, home],
  ['a host', User(host), home],
  ['a renter without a room', User({ ...host, isHost: false, listMotelRented: [] }), home],
  ['a renter with a room', User({ ...host, isHost: false, listMotelRented: [MotelRented()] }), { ...home, selectedIndex: 3 }],
  ['someone without a type', User({ ...host, isHost: null }), { screen: ChooseTypeUserScreen }],
  ['someone without a phone number', User({ ...host, phoneNumber: null }), { screen: UpdatePhoneScreen }],
  ['someone without both', User({ id: 7 }), { screen: UpdatePhoneScreen }],
])('%s', (_, user, opens) => {
  expect(firstScreen(user)).toEqual(opens)
})
