/*
 * Handles problems that renters report about their rooms. A report starts open and goes one way,
 * to solved. The renter may change or withdraw it while it is open; whoever has it in hand for the
 * host marks it solved and may delete it only after that. Routes under user/community serve the
 * renter, those under user/manage the host's side, and both answer through show.
 */
import { contractStatus, problemStatus } from '~/const/status'
import { accept, fields, need } from '../engine/fields'
import { notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main, page } from '../engine/router'
import { member, own } from '../engine/session'
import { moment, type Row, store, type Values } from '../engine/store'
import { byStatusAndDay, everybodysList, inHand, ownList } from './host_lists'
import { matcher } from './listing'
import { keepersOf } from './managers'
import { person } from './people'
import { showRoom } from './rooms'
import { contractsOf } from './tenancy'

const states: Record<number, string> = { 0: 'Đang yêu cầu', 2: 'Đã hoàn thành' }
/**
 * The position is the severity, so 0 is the highest. A report without one gets null as its name.
 */
const severities = ['Cao', 'Trung bình', 'Thấp']

function show(problem: Row): Values {
  const room = store.motels.recall(problem.motel_id)
  return {
    ...problem,
    name_status: states[problem.status],
    name_severity: severities[problem.severity] ?? null,
    user: person(problem.user_id),
    motel: room ? showRoom(room, null) : null,
  }
}
/**
 * An empty array inside flatMap adds nothing, which drops both contracts that are not in force and
 * rooms that no longer exist.
 */
const rented = (user: Row) =>
  contractsOf(user).flatMap(({ status, motel_id }) =>
    status === contractStatus.inForce ? (store.motels.get(motel_id) ?? []) : [],
  )

main.get('user/community/motels', member, call => {
  // Only the exact text "false" turns the choice round; a missing or different has_contract gives
  // the rooms under a contract in force.
  const { search, has_contract } = call.query
  const meets = matcher(search)
  // Asked for those without one, a renter gets the rooms whose contract waits or has ended.
  const isMeant = ({ status }: Row) => (status === contractStatus.inForce) === (has_contract !== 'false')
  const rooms = contractsOf(call.user).flatMap(row => (isMeant(row) ? (store.motels.get(row.motel_id) ?? []) : []))
  return page(
    call,
    rooms.filter(({ motel_name }) => meets(motel_name)),
    room => showRoom(room, call.user),
  )
})

main.get('user/community/report_problem', member, call =>
  page(
    call,
    byStatusAndDay(
      call,
      store.problems.all(({ user_id }) => user_id === call.user.id),
    ),
    show,
  ),
)
main.get('user/community/report_problem/{id}', member, ({ id, user }) => show(own(store.problems, id, user)))

const problemFields = fields({ text: 'reason describe_problem link_video', int: 'motel_id severity', texts: 'images' })
/** A problem goes to the host of its room, also when its renter has first named another one. */
function problemValues(body: Values, user: Row, known?: Row): Values {
  const values = accept(body, problemFields, ['link_video'])
  // An edit that leaves the room alone skips the check below, so a report can still be changed
  // after the contract has ended, and its host stays. A new report without a room passes here too
  // and is refused by need in the post route.
  if (values.motel_id === undefined || values.motel_id === known?.motel_id) return values
  // The room is looked for among those rented now, and the host is read from that room, not from
  // the sent values.
  const room = rented(user).find(({ id }) => id === values.motel_id) ?? refuse('Bạn không thuê phòng này')
  return { ...values, host_id: room.user_id }
}
main.post('user/community/report_problem', member, ({ user, body }) => {
  const values = problemValues(body, user)
  need(values, { motel_id: 'Chưa chọn phòng', reason: 'Chưa nhập sự cố', describe_problem: 'Chưa nhập mô tả sự cố' })
  const room = store.motels.find(values.motel_id)
  // severity and images stand before the spread as defaults that sent values replace. user_id and
  // status stand after it, so the body cannot set them.
  const problem = store.problems.add({
    severity: null,
    images: [],
    ...values,
    user_id: user.id,
    status: problemStatus.open,
  })
  notify(keepersOf(room), {
    type: 'NEW_REPORT_PROBLEM',
    title: 'Sự cố mới',
    content: `${user.name}: ${problem.reason}`,
    value: problem.id,
  })
  return show(problem)
})
/**
 * Returns the problem itself, so the check can be wrapped round a lookup in one expression.
 */
const open = (problem: Row) => (problem.status === problemStatus.open ? problem : refuse('Sự cố đã được xử lý'))
main.put('user/community/report_problem/{id}', member, ({ id, user, body }) => {
  const problem = open(own(store.problems, id, user))
  // The stored report goes in as known, which lets problemValues tell a changed room from the same
  // one sent again.
  return show(store.problems.set(problem, problemValues(body, user, problem)))
})
main.delete('user/community/report_problem/{id}', member, ({ id, user }) =>
  store.problems.remove(open(own(store.problems, id, user))),
)

const ofHost = (id: number, user: Row) => inHand(store.problems, id, user)
ownList('user/manage/report_problem', store.problems, byStatusAndDay, show)
main.get('user/manage/report_problem/{id}', member, ({ id, user }) => show(ofHost(id, user)))
main.put('user/manage/report_problem/{id}', member, ({ id, user, body }) => {
  const problem = open(ofHost(id, user))
  // Solved is the one status that can be set here, and other fields of the body are ignored.
  if (body.status !== problemStatus.solved) refuse('Trạng thái không hợp lệ')
  // solved_at is more than a note: person averages the time from created_at to it for the host's
  // public view.
  store.problems.set(problem, { status: problemStatus.solved, solved_at: moment() })
  notify(problem.user_id, {
    type: 'REPORT_PROBLEM_DONE',
    title: 'Sự cố đã được xử lý',
    content: problem.reason,
    value: id,
  })
  return show(problem)
})
main.delete('user/manage/report_problem/{id}', member, ({ id, user }) => {
  const problem = ofHost(id, user)
  // This is the reverse of the renter's rule: an open report cannot be deleted from this side, so
  // it has to be solved first.
  if (problem.status === problemStatus.open) refuse('Sự cố chưa được xử lý')
  store.problems.remove(problem)
})

everybodysList('admin/report_problem', store.problems, byStatusAndDay, show)
