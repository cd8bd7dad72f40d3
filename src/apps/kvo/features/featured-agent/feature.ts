import {
  FEATURED_AGENT,
  type FEATURED_AGENT_AUTHORISATION,
  type FEATURED_AGENT_ONBOARDING
} from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { isFeaturedAgentAvailable } from '../../kit/links/availability'
import { openURL } from '../../kit/links/openURL'
import { first, type Query } from '../../kit/links/parseQuery'
import { DeeplinkScreens } from '../../kit/links/routePatterns'
import type { FeaturedAgentSlot } from '../../stores/featured-agent/FeaturedAgentSlot'
import { en } from './texts/en'
import { th } from './texts/th'

type Value = Query[string]

type FeaturedAgentTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends FeaturedAgentTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [FEATURED_AGENT]: { tabKey?: string; query?: Value; objectId?: Value; slotType?: Value } | undefined
    [FEATURED_AGENT_ONBOARDING]: undefined
    [FEATURED_AGENT_AUTHORISATION]: {
      data: FeaturedAgentSlot
      tabKey: string
      onAuthorisationConfirmed: () => void
    }
  }
}

export function parseFeatureAgentCondition({ parsedParams }: { parsedParams: Query }): void {
  if (!isFeaturedAgentAvailable()) return
  const { tab, query, objectId, slotType } = parsedParams
  openURL(FEATURED_AGENT, { tabKey: first(tab)?.toUpperCase() ?? '', query, objectId, slotType })
}

export const featuredAgent: Feature = {
  texts: { en, th },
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
