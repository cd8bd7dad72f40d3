import { parseLink } from './parseLink'

export interface LinkPatterns {
  hostname: RegExp[]
  /** Leave this out to accept any path. */
  pathname?: RegExp[]
}

/** Whether the link's host name and path each match one of the patterns. */
export function parseAndCheckUrl(link: string, { hostname, pathname }: LinkPatterns): boolean {
  const url = parseLink(link)
  if (!url) return false
  return (
    hostname.some(pattern => pattern.test(url.hostname)) &&
    (!pathname || pathname.some(pattern => pattern.test(url.pathname)))
  )
}
