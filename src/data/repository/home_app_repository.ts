/*
 * Reads what the home screen shows for a province, and the app's configuration, which needs no
 * parameters.
 */
import { LumoService } from '~/data/remote/clients'
import { dataOf } from '~/data/remote/reply'
import { AdminConfig } from '~/model/admin_config'
import { HomeApp } from '~/model/home_app'

/**
 * AdminManageRepository hands out this same getAdminConfig, so a change to its path or reply shape
 * reaches the administrator's screens too.
 */
export const HomeAppRepository = {
  getHomeApp: LumoService.get('user/community/home_app', dataOf(HomeApp), 'province'),
  getAdminConfig: LumoService.get('user/config_admins', dataOf(AdminConfig)),
}
