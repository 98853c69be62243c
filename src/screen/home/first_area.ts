import { when } from 'mobx'
import { HomeController } from '~/components/home_content/home_controller'
import { ChoiceDialog } from '~/kit/dialogs'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { UserInfo } from '~/utils/user_info'
import { wait } from '~/utils/wait'

/** Asks for the area once the feed has been seen for a moment, unless one is chosen by then. */
export async function askForArea(shell: Route) {
  await wait(2000)
  await when(() => !!HomeController.homeApp.adminDiscovers?.length)
  Navigator.whenOnTop(shell, ChoiceDialog, () => {
    if (UserInfo.discoverId === null) HomeController.chooseDiscover()
  })
}
