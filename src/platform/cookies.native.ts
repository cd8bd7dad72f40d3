import CookieManager from '@preeternal/react-native-cookie-manager'
import { crashReports } from './crashReports'
import { forgetPages } from './pageStorage'

/** Ends every cookie of the app's requests and web views, and what their pages have stored. */
export function clearCookies(): void {
  forgetPages()
  CookieManager.clearAllStores().catch(error => crashReports.report(error))
}

/** Ends the cookies that have no date, as a browser does when it closes. Android keeps them on disk. */
export const endCookieSession = (): void => {
  CookieManager.removeSessionCookies().catch(error => crashReports.report(error))
}

let holders = 0

/** For a page that needs lent cookies. They end with the last one that calls what it gets here. */
export function holdCookies(): () => void {
  holders += 1
  return () => {
    holders -= 1
    // The next page may be about to hold them.
    queueMicrotask(() => {
      if (holders === 0) endCookieSession()
    })
  }
}

/** Gives cookies to the pages of an address, for as long as somebody holds them. */
export async function lendCookies(address: string, cookies: Record<string, string>): Promise<void> {
  const secure = address.startsWith('https:')
  await Promise.all(
    Object.entries(cookies).map(([name, value]) =>
      CookieManager.set(address, { name, value, path: '/', secure, httpOnly: true }, { iosCookieStore: 'webKit' })
    )
  )
}
