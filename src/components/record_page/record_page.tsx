/*
 * Keeps one frame around three states of a record: loading, loaded, or not there. Loading is
 * tested first, so a value from before is hidden while the record loads again. Any falsy value,
 * even 0 or an empty text, ends at the retry view.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdWifiOff } from 'react-icons/md'
import { LumoButtonSizeChild } from '~/components/button/lumo_button'
import { EmptyView } from '~/components/empty/empty_view'
import { LumoLoadingFullScreen } from '~/components/loading/loading_full_screen'
import { Scaffold } from '~/components/scaffold/scaffold'
import type { RemoteRecord } from './remote_record'

interface RecordPageProps<T> {
  title: string
  actions?: ReactNode
  bottom?: ReactNode
  /**
   * This page calls `load` only from the retry button; the first load has to be started elsewhere.
   */
  record: RemoteRecord<T>
  /** The shape of what comes. */
  skeleton?: ReactNode
  /**
   * A function, so that content is built only once there is a value.
   */
  children: (value: T) => ReactNode
}

/** A page about one record. Where the record did not come, it can be asked for again. */
export const RecordPage = observer(<T,>({ record, skeleton, children, ...frame }: RecordPageProps<T>) => (
  <Scaffold {...frame}>
    {record.isLoading ? (
      (skeleton ?? <LumoLoadingFullScreen />)
    ) : record.value ? (
      children(record.value)
    ) : (
      <EmptyView icon={<MdWifiOff />} text="Chưa tải được nội dung">
        <LumoButtonSizeChild text="Thử lại" onPressed={() => record.load()} />
      </EmptyView>
    )}
  </Scaffold>
)) as <T>(props: RecordPageProps<T>) => ReactNode
