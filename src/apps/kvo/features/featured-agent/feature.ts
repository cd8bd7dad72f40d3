import { FEATURED_AGENT } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { isFeaturedAgentAvailable } from '../../kit/links/availability'
import { openURL } from '../../kit/links/openURL'
import { first, type Query } from '../../kit/links/parseQuery'
import { DeeplinkScreens } from '../../kit/links/routePatterns'

type Value = Query[string]

declare module '../../base/navigation/Routes' {
  interface Routes {
    [FEATURED_AGENT]: { tabKey?: string; query?: Value; objectId?: Value; slotType?: Value } | undefined
  }
}

export function parseFeatureAgentCondition({ parsedParams }: { parsedParams: Query }): void {
  if (!isFeaturedAgentAvailable()) return
  const { tab, query, objectId, slotType } = parsedParams
  openURL(FEATURED_AGENT, { tabKey: first(tab)?.toUpperCase() ?? '', query, objectId, slotType })
}

export const featuredAgent: Feature = {
  links: {
    short: { [DeeplinkScreens.FeaturedAgent]: parsedParams => parseFeatureAgentCondition({ parsedParams }) },
    screens: {
      [FEATURED_AGENT]: {
        isThere: isFeaturedAgentAvailable,
        params: ({ tabKey, query, objectId, slotType }) => ({ tabKey: first(tabKey), query, objectId, slotType })
      }
    }
  }
}
