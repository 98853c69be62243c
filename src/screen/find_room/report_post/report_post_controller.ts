/*
 * Holds the draft of a report on a post and sends it by the route that fits the kind of post. The
 * form edits `report`, `sending` passes it with the id to the matching entry of `send`, and
 * `close` runs afterwards.
 */
import { makeAutoObservable } from 'mobx'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { keepWhileOpen } from '~/kit/form/keep_while_open'
import { RecordAction } from '~/kit/record_action/record_action'
import { ReportPostFindRoom } from '~/model/report_post_find_room'
import { ReportPostRoommate } from '~/model/report_post_roommate'
import type { SharedLink } from '~/platform/links'

type Kind = SharedLink['kind']
interface Report {
  reason: string
  description: string
}

/**
 * Typed by Kind, so a new kind of link does not compile until it has an entry here.
 */
const send: Record<Kind, (id: number, report: Report) => Promise<unknown>> = {
  // Takes its fields flat, while the other two wrap a model in `record`.
  post: (moPostId, report) => UserManageRepository.addReportPostViolation({ moPostId, ...report }),
  findroom: (moPostFindMotelId, report) =>
    UserManageRepository.reportPostFindRoom({ record: ReportPostFindRoom({ moPostFindMotelId, ...report }) }),
  roommate: (moPostRoommateId, report) =>
    UserManageRepository.reportPostRoommate({ record: ReportPostRoommate({ moPostRoommateId, ...report }) }),
}

export class ReportPostController {
  readonly report: Report = { reason: '', description: '' }
  readonly sending = new RecordAction({
    send: () => send[this.kind](this.id, this.report),
    done: 'Thành công',
    after: () => this.close(),
  })

  constructor(
    private readonly kind: Kind,
    private readonly id: number,
    private readonly close: () => void,
  ) {
    makeAutoObservable(this)
    // Comes after makeAutoObservable, so that it gets the observable report that the form edits
    // and not the plain object. Kind and id in the key keep the drafts of different posts apart.
    keepWhileOpen(`REPORT_FORM ${kind} ${id}`, this.report)
  }
}
