/*
 * Draws the fields of a role: name, description and a switch for each right. The rights stand in
 * one table that both the new and the edit form use, and the edit form derives its own order and
 * two labels from it. The switches write to the role by property name, so the table's keys are
 * checked against the model.
 */
import { SwitchField } from '~/kit/form/switch_field'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import type { Decentralization } from '~/model/decentralization'

/**
 * Maps each property to its own name if its type fits boolean or null, otherwise to never, then
 * joins the results. So viewBadge stays, while a text such as name drops out and can't be given a
 * switch by mistake.
 */
type Right = { [K in keyof Decentralization]: Decentralization[K] extends boolean | null ? K : never }[keyof Decentralization]

/**
 * The order is that of the switches for a new role. The first two places also matter to the code
 * below, which takes them out by position: a row put in front of them would change the edit form.
 */
const rights: [Right, string][] = [
  ['viewBadge', 'Xem chỉ số'],
  ['manageWallet', 'Quản lý Ví Dovrik'],
  ['manageMotel', 'Quản lý phòng trọ'],
  ['manageUser', 'Quản lý người dùng'],
  ['manageMoPost', 'Quản lý bài đăng'],
  ['manageContract', 'Quản lý hợp đồng'],
  ['manageBill', 'Quản lý hoá đơn'],
  ['manageMessage', 'Quản lý tin nhắn'],
  ['manageReportProblem', 'Quản lý sự cố'],
  ['manageService', 'Quản lý dịch vụ'],
  ['manageOrderServiceSell', 'Quản lý đơn hàng'],
  ['manageNotification', 'Quản lý thông báo'],
  ['settingBanner', 'Cài đặt giao diện'],
  ['settingContact', 'Cài đặt liên hệ'],
  ['settingHelp', 'Cài đặt hỗ trợ/trợ giúp'],
  ['manageMotelConsult', 'Cài đặt liên hệ tư vấn phòng'],
  ['manageReportStatistic', 'Cài đặt báo cáo thống kê'],
  ['manageServiceSell', 'Cài đặt dịch vụ bán'],
  ['ableDecentralization', 'Cài đặt quyền phân quyền'],
  ['manageRenter', 'Cài đặt quản lý người thuê'],
  ['manageCollaborator', 'Cài đặt quản lý cộng tác viên'],
]
const [viewBadge, manageWallet, ...others] = rights
/** The edit form has its own order, and names two rights in its own way. */
const whenEdited: Partial<Record<Right, string>> = { manageWallet: 'Quản lí ví dovrik', settingBanner: 'Cài đặt banner' }
/**
 * Swaps the first two rights and keeps the rest: viewBadge, manageWallet, manageMotel becomes
 * manageWallet, viewBadge, manageMotel.
 */
const editedRights = [manageWallet!, viewBadge!, ...others]

/**
 * Builds a validator that gives null for a filled field and the message for an empty one. Blanks
 * aren't trimmed, so a single space counts as filled.
 */
const filled = (text: string) => (value: string) => (value ? null : text)

/** What a role is called, and what it lets an administrator do. */
export const RoleFields = ({ role, isNew }: { role: Decentralization; isNew?: boolean }) => (
  <>
    <Section flush>
      <LumoTextFieldNoBorder
        labelText="Tên phân quyền: "
        hintText="Nhập tên phân quyền"
        of={role}
        at="name"
        maxLines={1}
        validator={filled('Chưa nhập tên phân quyền')}
      />
      <LumoTextFieldNoBorder
        labelText="Mô tả phân quyền: "
        hintText="Nhập mô tả phân quyền"
        of={role}
        at="description"
        maxLines={1}
        validator={filled('Chưa nhập mô tả phân quyền')}
      />
    </Section>
    <Section flush>
      {(isNew ? rights : editedRights).map(([right, label]) => (
        <SwitchField key={right} title={(!isNew && whenEdited[right]) || label} of={role} at={right} />
      ))}
    </Section>
  </>
)
