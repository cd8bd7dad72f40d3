import { EDIT_LISTING, HOME, LISTING_CREATION, WEB } from '../../base/constants/screenNames'
import { NavigationService } from '../../base/navigation/NavigationService'
import type { RouteName, RouteParams } from '../../base/navigation/Routes'
import root from '../../stores/AppStore'

/** Functions that get the listing's ID from the parameters of each listing editor. */
const listingIn: Partial<Record<RouteName, (params: { id?: unknown; listing?: { id?: unknown } }) => unknown>> = {
  [EDIT_LISTING]: ({ listing }) => listing?.id,
  [LISTING_CREATION]: ({ id }) => id
}

/**
 * Despite the name, opens a screen, not a URL. Opens the home screen if the given screen isn't available. Does nothing
 * before the sign-in, except for the `WEB` screen.
 */
export const openURL = <N extends RouteName>(screen: N, ...[params]: RouteParams<N>): void =>
  openScreenByName(screen, params)

/** Like `openURL`, for a screen that is only known at runtime. */
export function openScreenByName(screen: RouteName, params?: object): void {
  if (!root.auth.isLoggedIn && screen !== WEB) return
  const idOf = listingIn[screen]
  if (idOf && NavigationService.hasScreen(screen)) NavigationService.openFor(screen, idOf, params)
  else if (NavigationService.hasScreen(screen)) NavigationService.open(screen, params)
  else if (NavigationService.hasScreen(HOME)) NavigationService.navigate(HOME)
}
