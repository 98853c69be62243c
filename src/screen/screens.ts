import { dialog, screen, sheet } from '~/components/navigator/navigator'

export const SplashScreen = screen(() => import('./splash/splash_screen'))
export const NoConnectionDialog = dialog(() => import('./data_app_controller/no_connection_dialog'))

// Choices that any screen may ask for
export const DateDialog = dialog(() => import('~/components/form/date_dialog'))
export const DateRangeDialog = dialog(() => import('~/components/form/date_range_dialog'))

// Pictures and videos
export const PageViewVideoImage = screen(() => import('~/components/image/page_view_video_image'))
export const SaveImageSheet = sheet(() => import('~/components/image/save_image_sheet'))
export const CameraScreen = screen(() => import('~/components/camera/camera_screen'))

// Questions and notices, asked through LumoDialogApp
export const ConfirmDialog = dialog(() => import('~/components/dialog/confirm_dialog'))
export const KycDialog = dialog(() => import('~/components/dialog/kyc_dialog'))
export const QrCodeDialog = dialog(() => import('~/components/dialog/qr_code_dialog'))
export const InputDialog = dialog(() => import('~/components/dialog/input_dialog'))
export const NoteDialog = dialog(() => import('~/components/dialog/note_dialog'))
export const ReasonDialog = dialog(() => import('~/components/dialog/reason_dialog'))
export const ChoiceDialog = dialog(() => import('~/components/dialog/choice_view'))
export const ChoiceSheet = sheet(() => import('~/components/dialog/choice_view'))
export const ServiceIconSheet = sheet(() => import('~/components/dialog/service_icon_sheet'))

// Help in development mode
export const NetworkLogScreen = screen(() => import('./network_log/network_log_screen'))
