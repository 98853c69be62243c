import type { ReactNode } from 'react'
import { MdArrowBackIosNew } from 'react-icons/md'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { useBack, useRoute } from '~/kit/navigator/navigator_view'
import type { RecordAction } from '~/kit/record_action/record_action'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { UserInfo } from '~/utils/user_info'
import styles from './entry.module.css'
import { EntryForm } from './entry_page'

interface QuestionPageProps {
  title: string
  /** The question before this one may still be changed. */
  isSecond?: boolean
  action: Pick<RecordAction, 'run' | 'isRunning'>
  children: ReactNode
}

/** What an account must say before it is let in: whoever goes back instead is logged out. */
export function QuestionPage({ title, isSecond, action, children }: QuestionPageProps) {
  const route = useRoute()
  useBack(() => {
    if (action.isRunning) return
    if (isSecond) route.close()
    else UserInfo.logout()
  })
  const bar = (
    <div className={styles.bar}>
      <AppBarButton label="Quay lại" icon={<MdArrowBackIosNew />} onPressed={() => route.back()} />
    </div>
  )
  return (
    <Scaffold bar={bar}>
      <div className={styles.question}>
        <h1>{title}</h1>
        <EntryForm button="Cập nhật" action={action}>
          {children}
        </EntryForm>
      </div>
    </Scaffold>
  )
}
