/*
 * Binds views to the way they open, as dialog, sheet or screen, so that callers can pass these
 * names to `Navigator.push` without importing the views.
 */
import { dialog, screen, sheet } from './navigator/navigator'

// What the kit itself can put on top of a page; each is loaded when it is first opened.
export const ConfirmDialog = dialog(() => import('./dialog/confirm_dialog'))
export const InputDialog = dialog(() => import('./dialog/input_dialog'))
export const NoteDialog = dialog(() => import('./dialog/note_dialog'))
export const QrCodeDialog = dialog(() => import('./dialog/qr_code_dialog'))
export const ChoiceDialog = dialog(() => import('./dialog/choice_view'))
/**
 * The same view as `ChoiceDialog`; its `DialogFrame` asks the route for its kind and takes the
 * title part that fits.
 */
export const ChoiceSheet = sheet(() => import('./dialog/choice_view'))
export const WaitDialog = dialog(() => import('./dialog/wait_dialog'))

export const DateDialog = dialog(() => import('./form/date_dialog'))
export const DateRangeDialog = dialog(() => import('./form/date_range_dialog'))
export const MonthDialog = dialog(() => import('./dialog/month_dialog'))

export const PageViewVideoImage = screen(() => import('./image/page_view_video_image'))
export const SaveImageSheet = sheet(() => import('./image/save_image_sheet'))
export const CameraScreen = screen(() => import('./camera/camera_screen'))
