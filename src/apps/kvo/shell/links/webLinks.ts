import type { LinkParameters } from '../../kit/links/LinkParameters'
import { decode } from '../../kit/links/parseQuery'
import { isMarketplaceLink } from './knownHosts'
import { pageLinks } from './linked'

const lastPart = (link: string) => link.slice(link.lastIndexOf('/') + 1).split('?')[0]

/** Returns the parameters of a marketplace link, with the last part of its path as `screen`. */
export function parseUrlParameters(link: string): LinkParameters | undefined {
  if (!link) return undefined
  if (!isMarketplaceLink(link)) return {}
  const parameters: LinkParameters = {}
  const [address = ''] = link.split('?')
  const screen = pageLinks.has(lastPart(address)) ? lastPart(address) : lastPart(link)
  if (screen) parameters.screen = screen
  for (const item of link.split('?').flatMap(piece => piece.split('&'))) {
    const [key, value] = item.split('=')
    if (key && value) parameters[key] = decode(value)
  }
  return parameters
}
