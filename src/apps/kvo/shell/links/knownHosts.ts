import { settings } from '@platform/settings'
import { ownAddresses } from '../../base/addresses/createUrl'
import { tarvishUrl } from '../../base/addresses/pageUrls'

function parse(address: string): URL | undefined {
  try {
    return new URL(address)
  } catch {
    return undefined
  }
}

/** A link's host, also where the link leaves out "https://". */
const hostOf = (link: string) => parse(/^[a-z][\w+.-]*:\/\//i.test(link) ? link : `https://${link}`)?.host

export function isMarketplaceLink(link: string): boolean {
  const { marketplaceDomains, sandboxUrl } = settings
  const domains = marketplaceDomains.length > 0 ? marketplaceDomains : [hostOf(sandboxUrl)]
  const host = hostOf(link)
  return domains.some(domain => host === domain || host?.endsWith(`.${domain}`))
}

export const isDynamicLink = (link: string): boolean => settings.dynamicLinkHosts.includes(hostOf(link) ?? '')

/** A page that a link names, if it lies on a configured host: over https, or as that host is reached in the sandbox. */
export function configuredPage(address: string, locale: string): string | undefined {
  const page = parse(address)
  const isConfigured = [...ownAddresses(locale), tarvishUrl(locale) ?? ''].some(each => {
    const own = parse(each)
    return own && page?.host === own.host && (page.protocol === 'https:' || page.protocol === own.protocol)
  })
  // As it was understood here, so that a browser cannot read another host into it.
  return isConfigured ? page?.href : undefined
}
