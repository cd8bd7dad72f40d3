import CookieManager from '@preeternal/react-native-cookie-manager'
import { crashReports } from './crashReports'

/** Ends every cookie of the app's requests and web views. */
export function clearCookies(): void {
  CookieManager.clearAllStores().catch(error => crashReports.report(error))
}

/** Gives cookies to the pages of an address until the app ends. */
export async function lendCookies(address: string, cookies: Record<string, string>): Promise<void> {
  const secure = address.startsWith('https:')
  await Promise.all(
    Object.entries(cookies).map(([name, value]) =>
      CookieManager.set(address, { name, value, path: '/', secure, httpOnly: true }, { iosCookieStore: 'webKit' })
    )
  )
}
