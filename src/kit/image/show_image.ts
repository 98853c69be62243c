import { PageViewVideoImage } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'

/** Opens pictures full-screen, over what is shown. */
export const ShowImage = {
  /** `index`: the picture to begin with. */
  seeImage: (index: number, images: string[]) => Navigator.push(PageViewVideoImage, { index, images }),
  /** The video comes first, at 0, and the pictures from 1. */
  seeImageWithVideo: (index: number, linkVideo: string, images: string[], options: { durationInitVideo?: number } = {}) =>
    Navigator.push(PageViewVideoImage, { index, linkVideo, images, ...options }),
}
