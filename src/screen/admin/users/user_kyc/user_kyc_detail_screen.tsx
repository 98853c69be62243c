/*
 * Shows one user's identity data and card pictures, with buttons to approve or reject while the
 * status is waiting. The record starts from the row that the list handed over, and each later load
 * goes through that list's renewRow. The buttons and the body are functions of the record's
 * current user, so a renewed status also changes which buttons there are. A decision that succeeds
 * closes the route with 'gone'.
 */
import { CardPictures } from '~/components/person/card_pictures'
import { ProfileLines } from '~/components/person/profile_lines'
import { kycStatus } from '~/const/status'
import { Missing } from '~/data/remote/failure'
import { NetworkImage } from '~/kit/image/network_image'
import { ShowImage } from '~/kit/image/show_image'
import type { PagedList } from '~/kit/list/paged_list'
import type { Gives } from '~/kit/navigator/navigator'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import type { UserKyc } from '~/model/user_kyc'
import { approveKyc, rejectKyc } from './kyc_review'
import styles from './user_kyc_detail_screen.module.css'

interface UserKycDetailProps {
  userKyc: UserKyc
  /** Only that can be asked whether a colleague was quicker, or another card was sent. */
  list: PagedList<UserKyc>
}

/** All that a decision needs. Once it is made, the list with the next one comes back. */
export default function UserKycDetailScreen({ userKyc, list }: UserKycDetailProps & Gives<'gone' | 'deleted'>) {
  const route = useRoute()
  const record = useController(() => {
    const record = new RemoteRecord(async () => {
      // The list is asked for a new copy of this very row; an empty answer becomes a Missing
      // error, so the page tells the reviewer that something has changed instead of offering a
      // decision on old data.
      const data = await list.renewRow(userKyc)
      if (!data) throw new Missing('Đã có thay đổi, mời bạn xem lại')
      return { data }
    })
    // The row is already at hand, so the record gets it before the page is given the record.
    record.receive(userKyc)
    return record
  })
  // Gives a press handler and runs nothing by itself, so both buttons share one way to finish. The
  // parameter has the type of approveKyc, which rejectKyc must therefore match.
  const decide = (action: typeof approveKyc) => async () => {
    // The route closes only on a truthy result; otherwise the page stays open.
    if (await action.run(userKyc)) route.close('gone')
  }
  return (
    <RecordPage
      title="Thông tin chi tiết"
      record={record}
      buttons={user =>
        user.kycStatus === kycStatus.waiting
          ? [
              { text: 'Phê duyệt', press: decide(approveKyc), color: 'var(--done)', leads: true },
              { text: 'Từ chối', press: decide(rejectKyc), color: 'var(--danger)', leads: true },
            ]
          : []
      }
    >
      {user => (
        <>
          <ProfileLines user={user} />
          <Section title="Thông tin KYC" brand="letters" flush>
            <Fact label="Họ và tên" value={user.userName} />
            <Fact label="Địa chỉ thường trú" value={user.permanentAddress} />
            <Fact label="Số CMND/CCCD" value={user.cmndNumber} />
            <Row
              title={<b>Chân dung khuôn mặt</b>}
              end={
                <button
                  type="button"
                  aria-label="Xem ảnh"
                  disabled={!user.faceImage}
                  onClick={() => ShowImage.seeImage(0, [user.faceImage!])}
                >
                  <NetworkImage src={user.faceImage} width={100} height={130} radius="var(--radius-small)" />
                </button>
              }
            />
          </Section>
          <CardPictures front={user.cmndFrontImageUrl} back={user.cmndBackImageUrl} card="CMND/CCCD" />
        </>
      )}
    </RecordPage>
  )
}

/**
 * A null value leaves the paragraph empty, while its label still shows which fact is lacking.
 */
const Fact = ({ label, value }: { label: string; value: string | null }) => (
  <div className={styles.fact}>
    <h3>{label}</h3>
    <p>{value}</p>
  </div>
)
