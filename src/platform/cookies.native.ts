import CookieManager from '@preeternal/react-native-cookie-manager'
import { crashReports } from './crashReports'
import { schedulePageDataClearing } from './pageStorage'

/** Deletes all cookies of requests and web views, and what web pages have stored. */
export function clearCookies(): void {
  schedulePageDataClearing()
  CookieManager.clearAllStores().catch(error => crashReports.report(error))
}

/** Deletes session cookies, as a browser does when it closes. Android keeps them on disk. */
export const endCookieSession = (): void => {
  CookieManager.removeSessionCookies().catch(error => crashReports.report(error))
}

let holders = 0

/** Keeps the temporary cookies until the returned function is called. The last call deletes them. */
export function keepTemporaryCookies(): () => void {
  holders += 1
  return () => {
    holders -= 1
    // The next page may be about to hold the cookies.
    queueMicrotask(() => {
      if (holders === 0) endCookieSession()
    })
  }
}

/** Sets cookies for an address. They last until the last holder releases them. */
export async function setTemporaryCookies(address: string, cookies: Record<string, string>): Promise<void> {
  const secure = address.startsWith('https:')
  await Promise.all(
    Object.entries(cookies).map(([name, value]) =>
      CookieManager.set(address, { name, value, path: '/', secure, httpOnly: true }, { iosCookieStore: 'webKit' })
    )
  )
}
