/*
 * Turns the collaborator list and detail page into navigation targets behind dynamic imports.
 */
import { screen } from '~/kit/navigator/navigator'

export const ReferralScreen = screen(() => import('./referral_screen'))
export const ReferralDetailScreen = screen(() => import('./referral_detail_screen'))
