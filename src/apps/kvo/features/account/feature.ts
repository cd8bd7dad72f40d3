import { agentProfileUrl } from '../../base/addresses/pageUrls'
import { EDIT_PROFILE, MODAL_WEB_VIEW } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { openURL } from '../../kit/links/openURL'
import { DeeplinkScreens } from '../../kit/links/routePatterns'
import root from '../../stores/AppStore'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [EDIT_PROFILE]: { scrollToAgentVerification?: boolean } | undefined
  }
}

export const account: Feature = {
  links: {
    pages: {
      [DeeplinkScreens.Account]: () => openURL(EDIT_PROFILE),
      [DeeplinkScreens.AccountAgentVerification]: () => openURL(EDIT_PROFILE, { scrollToAgentVerification: true }),
      [DeeplinkScreens.AgentProfileV3]: () => {
        const uri = agentProfileUrl(root.appState.locale)
        if (uri) openURL(MODAL_WEB_VIEW, { uri, pullToRefreshDisabled: true, isRemoveHeader: true })
      }
    },
    screens: { [EDIT_PROFILE]: {} }
  }
}
