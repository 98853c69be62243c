/*
 * Waits a moment, then for the package info, and asks the platform module for a newer version. If
 * there is one, a dialog offers it, and a yes opens the store. A failure to load the module or to
 * get the answer counts as no newer version.
 */
import { when } from 'mobx'
import { ConfirmDialog } from '~/kit/dialogs'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { wait } from '~/utils/wait'

/**
 * Loaded on demand; once it has loaded, the second call gets the same module.
 */
const appUpdate = () => import('~/platform/app_update')

/** Offers the store's newer version, once the shell has been there for a moment. */
export async function checkVersion(shell: Route) {
  await wait(2000)
  // 'Unknown' stands there until the info arrives, and must not be compared as a version.
  await when(() => DataAppController.packageInfo.version !== 'Unknown')
  const { packageName, version } = DataAppController.packageInfo
  const newVersion = await appUpdate()
    .then(({ findNewVersion }) => findNewVersion(version))
    .catch(() => null) // without a network there is nothing to offer
  if (newVersion === null) return
  Navigator.whenOnTop(shell, ConfirmDialog, async () => {
    const isWanted = await Navigator.push(ConfirmDialog, {
      title: 'Có bản cập nhật mới',
      text: (
        <>
          Cập nhật lên phiên bản mới {newVersion}?<br />
          (phiên bản hiện tại {version})
        </>
      ),
      no: 'Thoát',
      yes: 'Cập nhật',
      stays: true,
    })
    if (isWanted) (await appUpdate()).openStore(packageName)
  })
}
