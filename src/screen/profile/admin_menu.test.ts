/*
 * Checks which administrator menu entries a role can see, by running the real entries through
 * isAllowed and comparing labels.
 */
import { expect, test } from 'vitest'
import { Decentralization } from '~/model/decentralization'
import { entries } from './admin_menu'
import { isAllowed } from './menu'

/**
 * Keeps the menu's order, so the expected labels in the table below must be listed in that order
 * too.
 */
const open = (role: Decentralization | null) => entries.filter(({ right }) => isAllowed(right, role)).map(({ label }) => label)
const always = ['Quản lý dịch vụ chung', 'Đăng xuất']

// One right may open several entries, as manageReportStatistic does with three, or none, as with
// manageRenter. The labels without a right are filtered out first and then checked separately,
// where their order doesn't matter.
test.each<[string, Partial<Decentralization>, string[]]>([
  ['nothing', {}, []],
  ['a right that is refused', { manageBill: false }, []],
  ['bills', { manageBill: true }, ['Quản lý hoá đơn']],
  ['reports', { manageReportStatistic: true }, ['Khách hàng tiềm năng', 'Quản lý người thuê', 'Báo cáo thống kê']],
  ['renters, which no entry asks for', { manageRenter: true }, []],
  ['collaborators', { manageCollaborator: true }, ['Cộng tác viên', 'Phân quyền quản lý']],
  ['posts and their requests', { manageMoPost: true, manageMotelConsult: true }, ['Quản lý bài đăng', 'Liên hệ tư vấn phòng']],
])('a role that allows %s', (_, rights, labels) => {
  expect(open(Decentralization(rights)).filter(label => !always.includes(label))).toEqual(labels)
  expect(open(Decentralization(rights))).toEqual(expect.arrayContaining(always))
})

// Null differs from an empty role, which sees just the two unrestricted entries. The number is the
// length of the whole list, logging out included, so it changes with every entry added or removed.
test('an administrator without a role may use everything', () => {
  expect(open(null)).toHaveLength(23)
})
