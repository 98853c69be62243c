/*
 * Builds the two actions on a room request, one to mark it as helped and one to delete it, for the
 * list and the details page alike.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { RecordAction } from '~/kit/record_action/record_action'
import type { FindFastMotel } from '~/model/find_fast_motel'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/** Notes that someone who looks for a room has been helped. */
export const consulting = (after?: () => void) =>
  new RecordAction({
    // Asks for no more than an id, so callers can pass a whole row or just { id }.
    send: ({ id }: Pick<FindFastMotel, 'id'>) => AdminManageRepository.updateFindFastMotel({ id: id! }),
    done: 'Thành công',
    // The badge counts are requested anew first, without waiting for them, then the caller's own
    // step runs.
    after: () => {
      DataAppController.getBadge()
      after?.()
    },
  })
export const removing = (after?: () => void) =>
  new RecordAction({
    askToDelete: 'Bạn có chắc chắn muốn xoá thông tin này chứ ?',
    send: ({ id }: Pick<FindFastMotel, 'id'>) => AdminManageRepository.deleteFindFastMotel({ id: id! }),
    done: 'Đã xoá',
    after,
  })
