/*
 * Deletes an area after a question, for the list of areas and for the page of a single one alike.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { RecordAction } from '~/kit/record_action/record_action'
import type { AdminDiscover } from '~/model/admin_discover'

export const deleteDiscover = new RecordAction({
  askToDelete: 'Bạn có chắc muốn xoá khám phá này',
  send: ({ id }: AdminDiscover) => AdminManageRepository.deleteDiscover({ id }),
  done: 'Thành công',
})
