import { MdDelete } from 'react-icons/md'
import { AppBarButton } from './lumo_appbar'

/** The bin at the end of the app bar. */
export const DeleteButton = ({ onPressed }: { onPressed: () => void }) => (
  <AppBarButton label="Xoá" icon={<MdDelete />} onPressed={onPressed} />
)
