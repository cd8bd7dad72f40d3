import { MODAL_WEB_VIEW, WEB } from '../../base/constants/screenNames'
import type { RouteName } from '../../base/navigation/Routes'
import { openLinked } from '../../kit/links/openURL'
import { decode, parseQuery, queryOf } from '../../kit/links/parseQuery'
import root from '../../stores/AppStore'
import { configuredPage } from './knownHosts'
import { screenLinks } from './linked'

/** Follows the oldest form of links: ".../Web/<encoded page>", or an address that ends in the name of a screen. */
export function openAddress(link: string): void {
  const address = link.split('?')[0] ?? ''
  const [last = '', before = ''] = address.split('/').reverse()
  const [screen, target] = address.includes('/Web/') ? [before, decode(last)] : [last, address]
  const found = screenLinks.get(screen)
  const uri = configuredPage(target, root.appState.locale)
  const isPage = screen === WEB || screen === MODAL_WEB_VIEW
  if (!found || found.isThere?.() === false || (isPage && !uri)) return
  const params = Object.entries(parseQuery(queryOf(link))).filter(([name]) => found.takes?.includes(name))
  openLinked(screen as RouteName, { ...Object.fromEntries(params), ...(uri && { uri }) })
}
