import type { PageSource } from './WebPageProps'

/** The origin of a page that may be shown: what the browser says of texts, and nothing for other schemes. */
export function pageOrigin(source: PageSource): string | undefined {
  if ('html' in source) return 'null'
  try {
    const { protocol, origin } = new URL(source.uri)
    return protocol === 'https:' || protocol === 'http:' ? origin : undefined
  } catch {
    return undefined
  }
}

/** The host to which a page has been led away, unless it is one of the house's own. */
export function strangerAt(address: string, from: string, isOwn: (address: string) => boolean): string | undefined {
  const origin = pageOrigin({ uri: address })
  return !origin || origin === pageOrigin({ uri: from }) || isOwn(address) ? undefined : new URL(origin).host
}
