/*
 * Declares two screens through dynamic imports, so importing this module doesn't pull them in.
 */
import { screen } from '~/kit/navigator/navigator'

export const ChooseContractScreen = screen(() => import('./choose_contract/choose_contract_screen'))
export const TowerFilterScreen = screen(() => import('./choose_contract/tower_filter_screen'))
