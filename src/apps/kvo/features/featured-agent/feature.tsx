import { lazyComponent } from '@vimble/foundation/lazyComponent'
import {
  FEATURED_AGENT,
  FEATURED_AGENT_AUTHORISATION,
  FEATURED_AGENT_ONBOARDING
} from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { mainHeaderOptions } from '../../kit/header-options/mainHeaderOptions'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import { checkIfFeaturedAgentAvailable, isFeaturedAgentAvailable } from '../../kit/links/availability'
import { openURL } from '../../kit/links/openURL'
import { first, type Query } from '../../kit/links/parseQuery'
import { DeeplinkScreens } from '../../kit/links/routePatterns'
import { change } from '../../stores/change'
import type { FeaturedAgentSlot } from '../../stores/featured-agent/FeaturedAgentSlot'
import { Onboarding } from './onboarding/lazyOnboarding'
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

const Slots = lazyComponent(async () => (await import('./search/FeaturedAgentScreen')).FeaturedAgentScreen)
const Authorisation = lazyComponent(
  async () => (await import('./onboarding/FeaturedAgentConfirmAuthorisation')).FeaturedAgentConfirmAuthorisation
)

export const featuredAgent: Feature = {
  texts: { en, th },
  tabs: {
    [FEATURED_AGENT]: {
      component: Slots,
      title: 'featured_agent.title',
      isAvailable: ({ features, profile }) => checkIfFeaturedAgentAvailable(features, profile),
      options: ({ appState }) => ({
        tabBarIcon: () => <IconDorvelle name={IconDorvelle.icons.KvoAgent} style={{ fontSize: 24 }} />,
        tabBarBadge: appState.hasFeaturedAgentScreenViewed ? undefined : 1,
        tabBarBadgeType: 'dot'
      }),
      onPress: ({ appState }) => change(appState, { hasFeaturedAgentScreenViewed: true })
    }
  },
  mainScreens: {
    [FEATURED_AGENT_ONBOARDING]: {
      component: Onboarding,
      title: 'featured_agent.title',
      options: () => ({ animation: 'slide_from_bottom' })
    },
    [FEATURED_AGENT_AUTHORISATION]: {
      component: Authorisation,
      options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'featured_agent.confirm_authorisation' }))
    }
  },
  pageViews: { [FEATURED_AGENT]: 'Featured Agent' },
  links: {
    short: { [DeeplinkScreens.FeaturedAgent]: parsedParams => parseFeatureAgentCondition({ parsedParams }) },
    screens: {
      [FEATURED_AGENT]: {
        isAvailable: isFeaturedAgentAvailable,
        params: ({ tabKey, query, objectId, slotType }) => ({ tabKey: first(tabKey), query, objectId, slotType })
      }
    }
  }
}
