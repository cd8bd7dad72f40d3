import { openEmailApp, openPhoneSettings } from '@platform/phoneApps'
import { EDIT_LISTING } from '../../base/constants/screenNames'
import { linkStores } from '../../kit/links/linkStores'
import { openCTA } from '../../kit/links/openCTA'
import { openURL } from '../../kit/links/openURL'
import { openAddress } from './openAddress'
import { openRouteLink, parseFeatureAgentCondition } from './openRouteLink'
import { openWebLink } from './openWebLink'
import { DeeplinkScreens, urlPattern } from './routePatterns'
import { parseUrlParameters } from './webLinks'

export interface Link {
  url: string
}

interface StackNavigator {
  setParams(params: object): void
}

/** What a link really leads to: dynamic links carry it with them. Nothing when it cannot be decoded. */
function getRedirectLink(url: string): string | undefined {
  try {
    return decodeURIComponent(decodeURI(url)).split('?link=').pop()
  } catch {
    return undefined
  }
}

/** Where links lead. */
export const UI = {
  /** Stacks that can be reached from elsewhere, by screen; they register themselves. */
  navigators: {} as Record<string, StackNavigator>,

  urlPattern,
  openURL,
  openCTA,
  parseFeatureAgentCondition,

  /** Follows a link from outside the app. */
  parserUrl(link: Link | null | undefined, isNotification = false): void {
    const target = link?.url && getRedirectLink(link.url)
    if (link?.url && target === '') openAddress(link.url)
    if (!target) return
    const match = urlPattern(target)
    if (!match) UI.deeplinkV2UrlParser(target, isNotification)
    else if (match.command === DeeplinkScreens.NotificationSettings) void openPhoneSettings()
    else if (match.screen === DeeplinkScreens.EmailApp) void openEmailApp()
    else if (linkStores.auth.isLoggedIn) openRouteLink(match, isNotification)
  },

  /** Follows a link to a marketplace site. */
  deeplinkV2UrlParser(link: string, isNotification = false): void {
    const parameters = parseUrlParameters(link)
    if (parameters && linkStores.auth.isLoggedIn) openWebLink(parameters, isNotification)
  },

  /** Whether a text can be an address, or will be one once the environment is put in. */
  verifyUrl: (text: string): boolean =>
    text.includes('.<ENV>') || /^(?:https?:\/\/)?[\w.-]+\.[\w.-][\w.~:/?#[\]@!$&'()*+,;=-]+$/i.test(text),

  /** Asks the listing editor to close itself, wherever it is. */
  dismissListingCreationStack(callback?: () => void): void {
    UI.navigators[EDIT_LISTING]?.setParams({ onForceDismiss: () => callback?.() })
  }
}
