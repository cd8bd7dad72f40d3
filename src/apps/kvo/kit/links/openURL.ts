import { EDIT_LISTING, HOME, LISTING_CREATION, WEB } from '../../base/constants/screenNames'
import { NavigationService } from '../../base/navigation/NavigationService'
import type { RouteName, RouteParams } from '../../base/navigation/Routes'
import root from '../../stores/AppStore'

/** What the editors are open for. */
const listingIn: Partial<Record<RouteName, (params: { id?: unknown; listing?: { id?: unknown } }) => unknown>> = {
  [EDIT_LISTING]: ({ listing }) => listing?.id,
  [LISTING_CREATION]: ({ id }) => id
}

/** Opens a screen; one that this build does not have leads home. Before the sign-in there are only web pages. */
export const openURL = <N extends RouteName>(screen: N, ...[params]: RouteParams<N>): void => openLinked(screen, params)

/** The same for a screen that is only known while the app runs. */
export function openLinked(screen: RouteName, params?: object): void {
  if (!root.auth.isLoggedIn && screen !== WEB) return
  const idOf = listingIn[screen]
  if (idOf && NavigationService.hasScreen(screen)) NavigationService.openFor(screen, idOf, params)
  else if (NavigationService.hasScreen(screen)) NavigationService.open(screen, params)
  else if (NavigationService.hasScreen(HOME)) NavigationService.navigate(HOME)
}
