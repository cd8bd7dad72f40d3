import { parseLink } from './parseLink'

export interface LinkPatterns {
  hostname: RegExp[]
  /** Without them, any path will do. */
  pathname?: RegExp[]
}

/** Whether the link's host name matches one of the patterns and, where there are any for it, its path does, too. */
export function parseAndCheckUrl(link: string, { hostname, pathname }: LinkPatterns): boolean {
  const url = parseLink(link)
  if (!url) return false
  return (
    hostname.some(pattern => pattern.test(url.hostname)) &&
    (!pathname || pathname.some(pattern => pattern.test(url.pathname)))
  )
}
