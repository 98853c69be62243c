import { leadStatus } from '~/const/status'
import { notify } from '../engine/live'
import { moment, type Row, store } from '../engine/store'

/** What brought a guest to a host. */
export const leadFrom = { favourite: 0, reservation: 1, message: 2, call: 3, view: 4 }

/** There is one lead per guest and host. It shows the newest contact; its history keeps them all. */
export function recordLead(guest: Row | null, post: Row, from: number, time_interact = moment()) {
  const host = store.users.get(post.user_id)
  if (!guest || !host || guest === host) return null
  const contact = { title: post.title, type_from: from, value_reference: post.id }
  const known = store.leads.first(lead => lead.user_guest_id === guest.id && lead.user_host_id === host.id)
  const people = { user_guest_id: guest.id, user_host_id: host.id }
  const lead = known
    ? store.leads.set(known, { ...contact, time_interact })
    : store.leads.add({ ...people, ...contact, status: leadStatus.new, time_interact, created_at: time_interact })
  store.leadHistory.add({ ...people, ...contact, created_at: time_interact })
  if (!known) {
    notify(host, {
      type: 'NEW_CUSTOMER_POTENTIAL',
      title: 'Khách hàng tiềm năng mới',
      content: `${guest.name} quan tâm đến "${post.title}"`,
      value: lead.id,
    })
  }
  return lead
}
