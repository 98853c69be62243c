import { dialog, screen, sheet } from '~/components/navigator/navigator'

export const SplashScreen = screen(() => import('./splash/splash_screen'))

// Choices that any screen may ask for
export const DateDialog = dialog(() => import('~/components/form/date_dialog'))
export const DateRangeDialog = dialog(() => import('~/components/form/date_range_dialog'))

// Pictures and videos
export const PageViewVideoImage = screen(() => import('~/components/image/page_view_video_image'))
export const SaveImageSheet = sheet(() => import('~/components/image/save_image_sheet'))
export const CameraScreen = screen(() => import('~/components/camera/camera_screen'))
