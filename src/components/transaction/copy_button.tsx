import { MdContentCopy } from 'react-icons/md'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { SmallButton } from '~/kit/scaffold/card_parts'
import { copyText } from '~/platform/clipboard'

/** What one would otherwise type into the bank's app. */
export const CopyButton = ({ text }: { text: string | null }) => (
  <SmallButton
    icon={<MdContentCopy />}
    text="Sao chép"
    onPressed={() =>
      copyText(text ?? '').then(
        () => LumoAlert.showSuccess('Sao chép thành công'),
        () => LumoAlert.showError('Sao chép thất bại'),
      )
    }
  />
)
