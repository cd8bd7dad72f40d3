import { settings } from '@platform/build/settings'
import { matchesDomainPattern } from './matchesDomainPattern'

export const whitelistedDomains: readonly string[] = settings.ownDomains

/** Whether a link leads to one of our own sites. */
export function isOwnLink(url: string): boolean {
  try {
    const { hostname } = new URL(url)
    return whitelistedDomains.some(domain => matchesDomainPattern(hostname, domain))
  } catch {
    return false
  }
}
