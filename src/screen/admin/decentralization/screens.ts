/*
 * Names the role form by dynamic import, apart from its callers.
 */
import { screen } from '~/kit/navigator/navigator'

export const AddDecentralizationScreen = screen(() => import('./add_decentralization_screen'))
