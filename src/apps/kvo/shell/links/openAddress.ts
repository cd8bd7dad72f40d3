import { closeModals } from '@vimble/front/windows'
import { MODAL_WEB_VIEW, WEB } from '../../base/constants/screenNames'
import type { RouteName } from '../../base/navigation/Routes'
import { openScreenByName } from '../../kit/links/openURL'
import { decode, parseQuery, queryOf } from '../../kit/links/parseQuery'
import root from '../../stores/AppStore'
import { configuredPage } from './knownHosts'
import { screenLinks } from './linked'

/** Opens links in the oldest format: ".../Web/<encoded page>", or a URL that ends in a screen's name. */
export function openAddress(link: string): void {
  const address = link.split('?')[0] ?? ''
  const [last = '', before = ''] = address.split('/').reverse()
  const [screen, target] = address.includes('/Web/') ? [before, decode(last)] : [last, address]
  const found = screenLinks.get(screen)
  if (!found || found.isAvailable?.() === false) return
  closeModals()
  if (screen === WEB || screen === MODAL_WEB_VIEW) {
    const uri = configuredPage(target, root.appState.locale)
    if (uri) openScreenByName(screen, { uri })
    return
  }
  const params = found.params?.(parseQuery(queryOf(link)))
  if (params || !found.params) openScreenByName(screen as RouteName, params)
}
