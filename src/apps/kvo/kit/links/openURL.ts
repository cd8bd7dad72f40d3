import { EDIT_LISTING, HOME, LISTING_CREATION, WEB } from '../../base/constants/screenNames'
import { NavigationService } from '../../base/navigation/NavigationService'
import type { RouteName, RouteParams } from '../../base/navigation/Routes'
import root from '../../stores/AppStore'

/** Gets the listing's ID from the parameters of each editor. */
const listingIn: Partial<Record<RouteName, (params: { id?: unknown; listing?: { id?: unknown } }) => unknown>> = {
  [EDIT_LISTING]: ({ listing }) => listing?.id,
  [LISTING_CREATION]: ({ id }) => id
}

/** Opens a screen, or the home screen if this build doesn't have it. Before the sign-in, only web pages open. */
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
