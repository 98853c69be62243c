import { VideoPickerSingle } from '~/components/video_picker/video_picker_single'
import { ImageRow } from '~/kit/image/image_row'
import { Section } from '~/kit/scaffold/section'
import type { Problem } from '~/model/problem'
import styles from './problem.module.css'
import { ProblemStory, ProblemUrgency } from './problem_fields'

/** A report to be read, in a form that is read-only: a tap only opens its photos and plays its video. */
export const ProblemReport = ({ problem }: { problem: Problem }) => (
  <>
    <fieldset disabled className={styles.still}>
      <ProblemStory problem={problem} />
    </fieldset>
    {!!problem.images?.length && (
      <Section>
        <ImageRow images={problem.images} />
      </Section>
    )}
    {problem.linkVideo && (
      <Section>
        <VideoPickerSingle linkVideo={problem.linkVideo} hideRemoveButton onChange={() => {}} />
      </Section>
    )}
    <ProblemUrgency problem={problem} />
  </>
)
