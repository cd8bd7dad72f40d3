import { HOME, WEB } from '../../base/constants/screenNames'
import { NavigationService } from '../../base/navigation/NavigationService'
import type { RouteName, RouteParams } from '../../base/navigation/Routes'
import root from '../../stores/AppStore'

/** Opens a screen; one that this build does not have leads home. Before the sign-in there are only web pages. */
export const openURL = <N extends RouteName>(screen: N, ...[params]: RouteParams<N>): void => openLinked(screen, params)

/** The same for a screen that is only known while the app runs. */
export function openLinked(screen: RouteName, params?: object): void {
  if (!root.auth.isLoggedIn && screen !== WEB) return
  if (NavigationService.hasScreen(screen)) NavigationService.open(screen, params)
  else if (NavigationService.hasScreen(HOME)) NavigationService.navigate(HOME)
}
