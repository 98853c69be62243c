/*
 * Shows a video and pictures as slides of one lightbox that fills its own page. The lightbox does
 * the swiping and zooming and reports the slide in view, from which the page works out which
 * picture a long press or the button would save. A small plugin turns the lightbox's close action
 * into closing the route.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { MdClose, MdDownload } from 'react-icons/md'
import Lightbox, {
  ACTION_CLOSE,
  createModule,
  MODULE_CONTROLLER,
  type Plugin,
  type Slide,
  useEvents,
} from 'yet-another-react-lightbox'
import Inline from 'yet-another-react-lightbox/plugins/inline'
import Zoom from 'yet-another-react-lightbox/plugins/zoom'
import 'yet-another-react-lightbox/styles.css'
import { useLongPress } from '~/kit/button/use_long_press'
import { SaveImageSheet } from '~/kit/dialogs'
import { LumoEmptyImage } from '~/kit/empty/lumo_empty_image'
import { LumoLoadingWidget } from '~/kit/loading/loading_widget'
import { Navigator } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { AspectRatioVideo } from '~/kit/video/aspect_ratio_video'
import styles from './page_view_video_image.module.css'

/**
 * Makes 'film' a known kind of slide, so that checking `slide.type` in the renderer below gives a
 * slide with a `src` string.
 */
declare module 'yet-another-react-lightbox' {
  interface SlideTypes {
    film: { type: 'film'; src: string }
  }
}

interface ViewerProps {
  images: string[]
  /** Shown first, at 0; the pictures follow from 1. */
  linkVideo?: string
  index: number
  /** The second at which the video goes on. */
  durationInitVideo?: number
}

/** Inline, nobody hears that the viewer was pulled down; here its page closes. */
function Leaving({ children }: { children?: ReactNode }) {
  const route = useRoute()
  const { subscribe } = useEvents()
  // `subscribe` returns its own undo, which the effect hands back, so no listener outlives the
  // page.
  useEffect(() => subscribe(ACTION_CLOSE, () => route.close()), [subscribe, route])
  return children
}
const leaving: Plugin = ({ addParent, augment }) => {
  // Wrapped around the controller, `Leaving` sits inside the lightbox's tree, where `useEvents`
  // finds its context.
  addParent(MODULE_CONTROLLER, createModule('leaving', Leaving))
  // The given controller settings are spread first, so these two win. Without `touchAction:
  // 'none'` the browser could take a vertical drag for itself.
  augment(props => ({ ...props, controller: { ...props.controller, closeOnPullDown: true, touchAction: 'none' } }))
}

/** The full-screen viewer: swipe, zoom, pull down to leave, and a long press to save. */
export default function PageViewVideoImage({ images, linkVideo, index, durationInitVideo }: ViewerProps) {
  const route = useRoute()
  const [at, setAt] = useState(index)
  // Built once, so the slides stay the same objects while `at` changes; other pictures need a
  // viewer mounted anew.
  const [slides] = useState<Slide[]>(() => [
    ...(linkVideo ? [{ type: 'film' as const, src: linkVideo }] : []),
    ...images.map(src => ({ src })),
  ])
  // With a video, slide 3 is `images[2]`, and slide 0 asks for `images[-1]`, which is undefined:
  // then the button is gone and a long press does nothing.
  const image = images[linkVideo ? at - 1 : at]
  const save = () => image !== undefined && Navigator.push(SaveImageSheet, { image, images })

  return (
    <div className={styles.viewer} {...useLongPress(save)}>
      <Lightbox
        index={index}
        slides={slides}
        plugins={[Inline, leaving, Zoom]}
        carousel={{ finite: true, preload: 1, padding: 0 }}
        zoom={{ maxZoomPixelRatio: 3, doubleClickMaxStops: 1 }}
        toolbar={{ buttons: [] }}
        on={{ view: ({ index }) => setAt(index) }}
        labels={{ Carousel: 'Ảnh', 'Photo gallery': 'Ảnh', Slide: 'Ảnh', '{index} of {total}': '{index}/{total}' }}
        render={{
          buttonPrev: () => null,
          buttonNext: () => null,
          buttonZoom: () => null,
          iconLoading: () => <LumoLoadingWidget size={20} />,
          iconError: () => <LumoEmptyImage width={96} height={96} />,
          // A picture gives false here, which leaves it to the lightbox's own renderer. `offset`
          // is the distance from the slide in view, so a film that is only preloaded beside it is
          // not active.
          slide: ({ slide, offset }) =>
            slide.type === 'film' && (
              <AspectRatioVideo src={slide.src} autoPlay startAt={durationInitVideo} active={offset === 0} controls seekBar />
            ),
        }}
      />
      <div className={styles.buttons}>
        {image !== undefined && (
          <button type="button" aria-label="Tải ảnh" onClick={save}>
            <MdDownload />
          </button>
        )}
        <button type="button" aria-label="Đóng" onClick={() => route.close()}>
          <MdClose />
        </button>
      </div>
    </div>
  )
}
