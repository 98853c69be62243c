/*
 * Loads one help post by its id and shows its picture, date, title, category and text.
 */
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { NetworkImage } from '~/kit/image/network_image'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { loadedRecord } from '~/kit/record_page/remote_record'
import { Section } from '~/kit/scaffold/section'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import styles from './help_post_details_screen.module.css'

export default function HelpPostDetailsScreen({ id }: { id: number }) {
  // loadedRecord is given a function and not a promise, so the record can ask again with the same
  // id.
  const helpPostData = useController(() => loadedRecord(() => UserManageRepository.getOneHelpPost({ id })))
  // The body gets a wrapper whose post and category may each be missing; their texts then stay
  // blank while the rest is drawn. A missing creation date is shown as today's.
  return (
    <RecordPage title="Chi tiết bài đăng" record={helpPostData}>
      {({ createdAt, helpPost, categoryHelpPost }) => (
        <>
          <NetworkImage src={helpPost?.imageUrl} ratio={1.4} />
          <Section>
            <p className={styles.quiet}>Bài đăng ngày {LumoDateUtils.getDDMMYY(createdAt ?? new Date(), 'as received')}</p>
            <h2 className={styles.title}>{helpPost?.title}</h2>
            <p className={styles.quiet}>{categoryHelpPost?.title}</p>
            <p className={styles.content}>{helpPost?.content}</p>
          </Section>
        </>
      )}
    </RecordPage>
  )
}
