import { dialog } from '~/kit/navigator/navigator'

export const WalletHistoryDialog = dialog(() => import('./wallet_history_dialog'))
