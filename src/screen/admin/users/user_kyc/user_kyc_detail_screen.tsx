import { CardPictures } from '~/components/person/card_pictures'
import { ProfileLines } from '~/components/person/profile_lines'
import { kycStatus } from '~/const/status'
import { NetworkImage } from '~/kit/image/network_image'
import { ShowImage } from '~/kit/image/show_image'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { ActionButtons } from '~/kit/record_action/action_buttons'
import { Row } from '~/kit/scaffold/row'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Section } from '~/kit/scaffold/section'
import type { UserKyc } from '~/model/user_kyc'
import { approveKyc, rejectKyc } from './kyc_review'

/** All that a decision needs. Once it is made, the list with the next one comes back. */
export default function UserKycDetailScreen({ userKyc }: { userKyc: UserKyc } & Gives<'gone'>) {
  const route = useController(route => {
    const list = Navigator.stack.at(-2)?.record
    // Only the list knows whether a colleague was quicker, or another card was sent.
    const renew = async () => {
      const isOther = !!(await list?.renew(userKyc))
      if (isOther) route.close()
      return isOther
    }
    route.record = { renew }
    return route
  })
  const { userName, permanentAddress, cmndNumber, faceImage, cmndFrontImageUrl, cmndBackImageUrl } = userKyc
  const decide = (action: typeof approveKyc) => async () => {
    if (await action.run(userKyc)) route.close('gone')
  }
  return (
    <Scaffold
      title="Thông tin chi tiết"
      bottom={
        userKyc.kycStatus === kycStatus.waiting && (
          <ActionButtons
            buttons={[
              { text: 'Phê duyệt', press: decide(approveKyc), color: 'var(--done)' },
              { text: 'Từ chối', press: decide(rejectKyc), color: 'var(--danger)' },
            ]}
          />
        )
      }
    >
      <ProfileLines user={userKyc} />
      <Section title={<span style={{ color: 'var(--brand-deep)' }}>Thông tin KYC</span>} flush>
        <Row title={<b>Họ và tên</b>} subtitle={userName} />
        <Row title={<b>Địa chỉ thường trú</b>} subtitle={permanentAddress} />
        <Row title={<b>Số CMND/CCCD</b>} subtitle={cmndNumber} />
        <Row
          title={<b>Chân dung khuôn mặt</b>}
          end={
            <button type="button" aria-label="Xem ảnh" disabled={!faceImage} onClick={() => ShowImage.seeImage(0, [faceImage!])}>
              <NetworkImage src={faceImage} width={100} height={130} radius="var(--radius-small)" />
            </button>
          }
        />
      </Section>
      <CardPictures front={cmndFrontImageUrl} back={cmndBackImageUrl} card="CMND/CCCD" />
    </Scaffold>
  )
}
