import { MdContentCopy } from 'react-icons/md'
import { copyAndTell } from '~/kit/alert/copy_and_tell'
import { SmallButton } from '~/kit/scaffold/card_parts'

/** What one would otherwise type into the bank's app. */
export const CopyButton = ({ text }: { text: string | null }) => (
  <SmallButton icon={<MdContentCopy />} text="Sao chép" onPressed={() => copyAndTell(text)} />
)
