import { HOME, WEB } from '../../base/constants/screenNames'
import { NavigationService } from '../../base/navigation/NavigationService'
import { linkStores } from './linkStores'

/** Opens a screen; one that this build does not have leads home. Before the sign-in there are only web pages. */
export function openURL(screen: string, params?: object): void {
  if (!linkStores.auth.isLoggedIn && screen !== WEB) return
  if (NavigationService.hasScreen(screen)) NavigationService.navigate(screen, params)
  else if (NavigationService.hasScreen(HOME)) NavigationService.navigate(HOME)
}
