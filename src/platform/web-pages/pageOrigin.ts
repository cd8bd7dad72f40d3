import type { PageSource } from './WebPageProps'

/**
 * Returns the origin of a page: "null" for HTML, as in browsers, and `undefined` for schemes that must not be shown.
 */
export function pageOrigin(source: PageSource): string | undefined {
  if ('html' in source) return 'null'
  try {
    const { protocol, origin } = new URL(source.uri)
    return protocol === 'https:' || protocol === 'http:' ? origin : undefined
  } catch {
    return undefined
  }
}

/** Returns the host of a URL, if it belongs neither to the page's original site nor to one of our own. */
export function foreignHost(address: string, from: string, isOwn: (address: string) => boolean): string | undefined {
  const origin = pageOrigin({ uri: address })
  return !origin || origin === pageOrigin({ uri: from }) || isOwn(address) ? undefined : new URL(origin).host
}
