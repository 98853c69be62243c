/*
 * The sections of a problem's form, all working on the one record they are given. Text fields are
 * bound to it by `of` and `at`, and a severity is stored through `write`, so no section reports
 * changes to its caller. The room is the exception: it is only displayed here, and `chooseRoom`
 * has to put another one into the record. Without that callback a tap does nothing, and a record
 * without a room shows "chọn phòng" as its value.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdCheckBox, MdCheckBoxOutlineBlank } from 'react-icons/md'
import { RecordImages } from '~/components/image_picker/record_images'
import { problemSeverity } from '~/const/status'
import { StatusBadge } from '~/kit/scaffold/chip'
import { LabelValue } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { write } from '~/kit/text_field/bound'
import { useReadOnly } from '~/kit/text_field/form_key'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import type { Problem } from '~/model/problem'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import styles from './problem.module.css'

/** What has happened, and where. Only who may choose the room says how. */
export const ProblemStory = observer(({ problem, chooseRoom }: { problem: Problem; chooseRoom?: () => void }) => (
  <Section flush>
    <LumoTextFieldNoBorder
      labelText={chooseRoom ? 'Chọn phòng' : 'Phòng'}
      isRequired={!!chooseRoom}
      hintText={problem.motel?.id ? '' : 'chọn phòng'}
      value={problem.motel?.id || chooseRoom ? problem.motel?.motelName : 'chọn phòng'}
      at="motel"
      onTap={chooseRoom ?? (() => {})}
    />
    <LumoTextFieldNoBorder
      labelText="Sự cố"
      isRequired
      hintText="Nhập tóm tắt sự cố"
      of={problem}
      at="reason"
      validator={notEmpty}
    />
    <LumoTextFieldNoBorder
      labelText="Mô tả sự cố"
      isRequired
      hintText="Nhập mô tả (ghi chú) khi giải quyết sự cố"
      of={problem}
      at="describeProblem"
      validator={notEmpty}
    />
  </Section>
))

/**
 * Needs no observer of its own, as it reads no field of the problem and only hands it on.
 * `children` share the section, below the photos.
 */
export const ProblemPhotos = ({ problem, children }: { problem: Problem; children?: ReactNode }) => (
  <Section>
    <RecordImages of={problem} at="images" title="Ảnh sự cố" type="PROBLEM_FILES_FOLDER" />
    {children}
  </Section>
)

/** How much it hurries, and since when it has been known. */
export const ProblemUrgency = observer(({ problem }: { problem: Problem }) => {
  // `ProblemReport` puts only the story into a disabled fieldset, so there this flag alone stops
  // the buttons below. They still show the chosen severity. The comparison is strict: code 0 ticks
  // its box, while a missing severity ticks none, though the card treats both alike.
  const isReadOnly = useReadOnly()
  return (
    <Section title="Mức độ nghiêm trọng">
      <div className={styles.severities}>
        {problemSeverity.all.map(({ code, label, tone }) => (
          <button
            type="button"
            key={code}
            disabled={isReadOnly}
            aria-pressed={problem.severity === code}
            onClick={() => write(problem, 'severity', code)}
          >
            {problem.severity === code ? <MdCheckBox /> : <MdCheckBoxOutlineBlank />}
            <StatusBadge tone={tone}>{label}</StatusBadge>
          </button>
        ))}
      </div>
      {problem.createdAt && (
        <LabelValue label="Ngày tạo sự cố" value={<b>{LumoDateUtils.getDDMMYY(problem.createdAt, 'as received')}</b>} />
      )}
    </Section>
  )
})
