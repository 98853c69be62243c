/*
 * Shows the transfer details that came back for a deposit, with buttons to copy them and a QR code
 * to enlarge. Confirming sends nothing from here: it opens the processing page with the same
 * deposit.
 */
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { CopyButton } from '~/components/transaction/copy_button'
import { LumoButtonFullParent } from '~/kit/button/lumo_button'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import { NetworkImage } from '~/kit/image/network_image'
import { Navigator } from '~/kit/navigator/navigator'
import { LabelValue } from '~/kit/scaffold/row'
import type { Deposit } from '~/model/deposit'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { DepositProcessingPage } from '../screens'
import styles from './confirm_deposit_sheet.module.css'

/** Where to send the money, and what to write on the transfer, so that it finds its way into this wallet. */
export default function ConfirmDepositBottomSheetDialog({ deposit }: { deposit: Deposit }) {
  // paymentId serves twice: as the text to write on the transfer and as the transaction code shown
  // beside the amount. Without a qrCodeUrl the QR button is left out, and a missing amount is
  // shown as 0.
  const { bankAccountName, bankAccountNo, bankCode, paymentId, requestAmount, qrCodeUrl } = deposit
  return (
    <DialogFrame title="Xác nhận thông tin nạp tiền" centred>
      <div className={styles.transfer}>
        <Copied label="Tài khoản người nhận:" text={bankAccountName} copied={bankAccountNo}>
          Số tài khoản: {bankAccountNo}
          <br />
          {LumoStringUtils.convertBankName(bankCode ?? '')}
        </Copied>
        <Copied label="Nội dung:" text={paymentId} copied={paymentId} />
        <div className={styles.code}>
          <div>
            <LabelValue label="Số tiền nạp" value={LumoStringUtils.convertToMoney(requestAmount ?? 0)} strong />
            <LabelValue label="Mã giao dịch" value={paymentId} />
          </div>
          {qrCodeUrl && (
            <button type="button" aria-label="Xem mã QR" onClick={() => LumoDialogApp.showQRCodePopup(qrCodeUrl)}>
              <NetworkImage src={qrCodeUrl} width={100} height={100} />
            </button>
          )}
        </div>
      </div>
      <LumoButtonFullParent text="Xác nhận đã thanh toán" onPressed={() => Navigator.push(DepositProcessingPage, { deposit })} />
    </DialogFrame>
  )
}

/**
 * What is read and what is copied are separate, because they can differ: the receiver's line shows
 * the account name but copies the account number.
 */
interface CopiedProps {
  label: string
  text: string | null
  copied: string | null
  children?: React.ReactNode
}
/**
 * The children stand under the bold text; the transfer note has none, so its paragraph stays
 * empty.
 */
const Copied = ({ label, text, copied, children }: CopiedProps) => (
  <div className={styles.copied}>
    <div>
      <small>{label}</small>
      <b>{text}</b>
      <p>{children}</p>
    </div>
    <CopyButton text={copied} />
  </div>
)
