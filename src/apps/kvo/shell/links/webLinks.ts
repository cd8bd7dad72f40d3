import type { LinkParameters } from '../../kit/links/LinkParameters'
import { decode } from '../../kit/links/parseQuery'
import { isMarketplaceLink } from './knownHosts'

/** What a link to a marketplace site asks for; its last part names the screen. */
export function parseUrlParameters(link: string): LinkParameters | undefined {
  if (!link) return undefined
  if (!isMarketplaceLink(link)) return {}
  const parameters: LinkParameters = {}
  const screen = link.slice(link.lastIndexOf('/') + 1).split('?')[0]
  if (screen) parameters.screen = screen
  for (const item of link.split('?').flatMap(piece => piece.split('&'))) {
    const [key, value] = item.split('=')
    if (key && value) parameters[key] = decode(value)
  }
  return parameters
}
