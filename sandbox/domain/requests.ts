/*
 * Registers the routes through which hosts and administrators work off incoming rows:
 * reservations, quick requests, reports, renters' posts and leads. The lists other than leads
 * share listed for filtering; worklist supplies reading and deleting, to which inbox and
 * moderation add their own kind of status change. Leads take a separate path, because they are
 * searched by their guest and showLead gathers contracts, bills, favourites and history around
 * them. Ownership of reservations and leads is settled by own before a row is changed.
 */
import { consultStatus, contractStatus, leadStatus } from '~/const/status'
import { refuse } from '../engine/refusal'
import { type Access, type Call, main, page } from '../engine/router'
import { admin, mayHandle, member, own } from '../engine/session'
import { type Row, store, type Table, type Values } from '../engine/store'
import { showBill } from './bills'
import { showContract } from './contracts'
import { everybodysList, ownList } from './host_lists'
import { matcher } from './listing'
import { person, withUser } from './people'
import { showPost, showReservation } from './posts'
import { contractsOf } from './tenancy'
import { reportedPost, showViolation } from './violations'

/** What comes in for hosts and administrators: leads, reservations, quick requests and reports. */

type Member = Call & { user: Row }

/**
 * The query carries status as text, so it is turned into a number first: "1" matches a row with
 * status 1, while text that is no number becomes NaN, equals nothing and empties the list. The
 * search looks at the row's texts, the title of a reported post and the sender's name and phone
 * number.
 */
const listed = (call: Pick<Call, 'query'>, rows: Row[]) => {
  const { status, search } = call.query
  const meets = matcher(search)
  return rows.filter(row => {
    const sender = store.users.recall(row.user_id)
    const texts = [row.name, row.phone_number, row.title, row.description, reportedPost(row)?.title]
    return (status === undefined || row.status === Number(status)) && meets(...texts, sender?.name, sender?.phone_number)
  })
}
/** An open request is done once and stays so. */
function finish(row: Row, body: Values, table: Table) {
  // Two conditions must hold: the body asks for consulted, and the row is still waiting. Sending
  // the same request twice therefore succeeds once and is refused the second time. Other fields in
  // the body are ignored.
  if (body.status !== consultStatus.consulted || row.status !== consultStatus.waiting) refuse('Yêu cầu đã được xử lý')
  return table.set(row, { status: consultStatus.consulted })
}

ownList('user/manage/reservation_motel', store.reservations, listed, showReservation)
main.put('user/manage/reservation_motel/{id}', member, ({ id, user, body }) => {
  // The owner is looked up in host_id, since user_id on a reservation names the sender.
  const row = own(store.reservations, id, user, 'host_id')
  return showReservation(finish(row, body, store.reservations))
})
main.delete('user/manage/reservation_motel/{id}', member, ({ id, user }) => {
  store.reservations.remove(own(store.reservations, id, user, 'host_id'))
})
everybodysList('admin/reservation_motel', store.reservations, listed, showReservation)

/** A list that administrators read and delete from. */
function worklist(path: string, table: Table, access: Access<Member>, show: (row: Row) => unknown) {
  main.get(path, access, call => page(call, listed(call, table.all()), show))
  main.get(`${path}/{id}`, access, ({ id }) => show(table.find(id)))
  main.delete(`${path}/{id}`, access, ({ id }) => table.remove(table.find(id)))
}
/** One whose entries are worked off. */
function inbox(path: string, table: Table, access: Access<Member>, show: (row: Row) => unknown) {
  worklist(path, table, access, show)
  main.put(`${path}/{id}`, access, ({ id, body }) => show(finish(table.find(id), body, table)))
}
inbox('admin/find_fast_motels', store.quickRequests, admin(...store.quickRequests.rights), withUser)
inbox('admin/report_post_violations', store.violations, admin(...store.violations.rights), showViolation)

/** Posts of renters are approved or cancelled under a path of their own. */
function moderation(path: string, table: Table) {
  const access = admin(...table.rights)
  worklist(path, table, access, withUser)
  main.put(`${path}/{id}/update_status`, access, ({ id, body }) => {
    // The comparison is strict, so the text "1" is refused. Unlike finish, the present status of
    // the post does not matter: any of the three values may follow any other.
    if (![0, 1, 2].includes(body.status)) refuse('Trạng thái không hợp lệ')
    return withUser(table.set(table.find(id), { status: body.status }))
  })
}
moderation('admin/mo_post_find_motels', store.findRoomPosts)
moderation('admin/mo_post_roommates', store.roommatePosts)

const historyOf = (lead: Row) =>
  store.leadHistory.all(row => row.user_guest_id === lead.user_guest_id && row.user_host_id === lead.user_host_id)
const showLead = (lead: Row): Values => {
  const user = store.users.recall(lead.user_guest_id)
  // Contracts are found through the guest's phone number and then narrowed to this host. Their
  // status is not looked at, so ended ones are shown too. Without a user there are no contracts,
  // and hence no bills or room name either.
  const contracts = user ? contractsOf(user).filter(({ host_id }) => host_id === lead.user_host_id) : []
  const motel = store.motels.get(contracts.find(({ status }) => status === contractStatus.inForce)?.motel_id)
  return {
    ...lead,
    user_guest: user ? { ...person(user.id), email: user.email } : null,
    history_user_potential: historyOf(lead),
    list_post_favorite: store.favourites
      .all(({ user_id }) => user_id === lead.user_guest_id)
      .flatMap(saved => {
        // A saved post that no longer exists, or that belongs to another host, yields an empty
        // array, which flatMap drops. A host thus sees interest in their own posts alone.
        const post = store.posts.get(saved.mo_post_id)
        return post && post.user_id === lead.user_host_id ? { ...saved, mo_post: showPost(post, null) } : []
      }),
    contract: contracts.map(showContract),
    bill: store.bills.all(({ contract_id }) => contracts.some(({ id }) => id === contract_id)).map(showBill),
    name_motel: motel?.motel_name ?? null,
    name_tower: store.towers.get(motel?.tower_id)?.tower_name ?? null,
  }
}
const ownLead = (id: number, user: Row) => own(store.leads, id, user, 'user_host_id')
/**
 * Whoever may handle leads gets those of all hosts; everybody else gets the ones addressed to
 * them.
 */
const leadsOf = (user: Row) => store.leads.all(({ user_host_id }) => mayHandle(user, store.leads) || user_host_id === user.id)
main.get('user/manage/potential_user', member, call => {
  const { status, search } = call.query
  const meets = matcher(search)
  const leads = leadsOf(call.user).filter(lead => {
    const guest = store.users.recall(lead.user_guest_id)
    return (status === undefined || lead.status === Number(status)) && meets(guest?.name, guest?.phone_number, lead.title)
  })
  // Sorting happens in place, on the array that filter has just made. Newest comes first by
  // comparing text, so time_interact must be written in a form whose alphabetical order is also
  // its order in time.
  return page(
    call,
    leads.sort((one, other) => other.time_interact.localeCompare(one.time_interact)),
    showLead,
  )
})
main.get('user/manage/potential_user/{id}', member, ({ id, user }) => showLead(ownLead(id, user)))
main.get('user/manage/history_potential_user', member, call => {
  // A missing user_guest_id becomes NaN, which equals no id, so the answer is an empty page rather
  // than everybody's history.
  const guest = Number(call.query.user_guest_id)
  return page(
    call,
    leadsOf(call.user)
      .filter(({ user_guest_id }) => user_guest_id === guest)
      .flatMap(historyOf),
  )
})
main.put('user/manage/potential_user/{id}', member, ({ id, user, body }) => {
  // "Đã từng thuê" comes with a contract.
  if (body.status !== leadStatus.consulting && body.status !== leadStatus.refused) refuse('Trạng thái không hợp lệ')
  return showLead(store.leads.set(ownLead(id, user), { status: body.status }))
})
main.delete('user/manage/potential_user/{id}', member, ({ id, user }) => store.leads.remove(ownLead(id, user)))
