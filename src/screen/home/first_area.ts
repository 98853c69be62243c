import { when } from 'mobx'
import { Navigator, type Route } from '~/components/navigator/navigator'
import { ChoiceDialog } from '~/screen/screens'
import { UserInfo } from '~/utils/user_info'
import { HomeController } from './home_controller'

/** Asks for the area once the feed has been seen for a moment, unless one is chosen by then. */
export async function askForArea(shell: Route) {
  await new Promise(later => setTimeout(later, 2000))
  await when(() => !!HomeController.homeApp.adminDiscovers?.length)
  Navigator.whenOnTop(shell, ChoiceDialog, () => {
    if (UserInfo.discoverId === null) HomeController.chooseDiscover()
  })
}
