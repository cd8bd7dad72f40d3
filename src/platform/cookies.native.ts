import CookieManager from '@preeternal/react-native-cookie-manager'
import { crashReports } from './crashReports'

/** Ends every cookie of the app's requests and web views. */
export function clearCookies(): void {
  CookieManager.clearAllStores().catch(error => crashReports.report(error))
}
