import {
  AGENT_RATING_REVIEW,
  EDIT_LISTING,
  EDIT_PROFILE,
  FEATURED_AGENT,
  HOME,
  INSIGHTS,
  LEADS,
  LIST,
  LISTING_PERFORMANCE,
  MARKET_WATCH_LIST_SCREEN,
  MARKET_WATCH_NOTIFICATIONS,
  MODAL_WEB_VIEW,
  NOTIFICATION_CENTER,
  WEB
} from '../../base/constants/screenNames'
import { isFeaturedAgentAvailable, isRatingAvailable } from '../../kit/links/availability'
import { linkStores } from '../../kit/links/linkStores'
import { openURL } from '../../kit/links/openURL'
import { decode, parseQuery, queryOf } from '../../kit/links/parseQuery'
import { configuredPage } from './knownHosts'

const always = () => true

/** The screens that links lead to, and whether this agent has them. */
const linkedScreens = new Map<string, () => boolean>([
  [HOME, always],
  [LIST, always],
  [EDIT_LISTING, always],
  [LISTING_PERFORMANCE, always],
  [LEADS, always],
  [MARKET_WATCH_LIST_SCREEN, always],
  [MARKET_WATCH_NOTIFICATIONS, always],
  [NOTIFICATION_CENTER, always],
  [EDIT_PROFILE, always],
  [INSIGHTS, always],
  [WEB, always],
  [MODAL_WEB_VIEW, always],
  [AGENT_RATING_REVIEW, isRatingAvailable],
  [FEATURED_AGENT, isFeaturedAgentAvailable]
])

/** What steers the navigation itself, or comes from the app alone. */
const inner = new Set(['link', 'uri', 'screen', 'params', 'state', 'interceptUrl', 'onForceDismiss'])

/** Follows the oldest form of links: ".../Web/<encoded page>", or an address that ends in the name of a screen. */
export function openAddress(link: string): void {
  const address = link.split('?')[0] ?? ''
  const [last = '', before = ''] = address.split('/').reverse()
  const [screen, target] = address.includes('/Web/') ? [before, decode(last)] : [last, address]
  const uri = configuredPage(target, linkStores.appState.locale)
  const isPage = screen === WEB || screen === MODAL_WEB_VIEW
  if (!linkedScreens.get(screen)?.() || (isPage && !uri)) return
  const params = Object.entries(parseQuery(queryOf(link))).filter(([name]) => !inner.has(name))
  openURL(screen, { ...Object.fromEntries(params), ...(uri && { uri }) })
}
