import { fetchAgents } from '@feature/agents/fetchAgents'
import { fetchListingOverview } from '@feature/listing-overview/fetchListingOverview'
import { fetchQuarlo } from '@feature/quarlo/fetchQuarlo'
import { fetchUnifiedLPI, fetchUnifiedLPIDatePicker } from '@feature/unified-lpi/fetchUnifiedLPI'
import { UnifiedLPINavigationOptions } from '@feature/unified-lpi/UnifiedLPINavigationOptions'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import {
  AGENT_PROFILE,
  LISTING_OVERVIEW,
  QUARLO_SCREEN,
  UNIFIED_LPI,
  UNIFIED_LPI_DATE_PICKER
} from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { en } from './texts/en'
import { th } from './texts/th'

type SharedFeaturesTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends SharedFeaturesTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    /** `entrySource`: where the screen was opened, such as "listing_management_button". */
    [UNIFIED_LPI]: { listingId: number; entrySource: string }
    [UNIFIED_LPI_DATE_PICKER]: undefined
    /** Shows all listings, or only those with the status `initialStatusCode`. */
    [LISTING_OVERVIEW]: { initialStatusCode?: string; entrySource?: string } | undefined
    /** `originPage`: the screen from which the profile was opened. */
    [AGENT_PROFILE]: { originPage?: string } | undefined
  }
}

const ListingOverview = lazyComponent(async () => {
  const [{ KvoListingOverviewNavigator }] = await Promise.all([
    import('./KvoListingOverviewNavigator'),
    fetchListingOverview()
  ])
  return KvoListingOverviewNavigator
})
const UnifiedLPI = lazyComponent(async () => {
  const [{ KvoUnifiedLPINavigator }] = await Promise.all([import('./KvoUnifiedLPINavigator'), fetchUnifiedLPI()])
  return KvoUnifiedLPINavigator
})

const AgentProfile = lazyComponent(async () => {
  const [{ KvoAgentNavigator }] = await Promise.all([import('./KvoAgentNavigator'), fetchAgents()])
  return KvoAgentNavigator
})

const Quarlo = lazyComponent(async () => {
  const [{ KvoQuarloNavigator }] = await Promise.all([import('./KvoQuarloNavigator'), fetchQuarlo()])
  return KvoQuarloNavigator
})

/** Screens of the features that Kelvaro shares with Sembrio. */
export const sharedFeatures: Feature = {
  texts: { en, th },
  // Keep the profile among the main screens, so that the ratings open above it, and going back returns to it.
  mainScreens: { [AGENT_PROFILE]: { component: AgentProfile, title: 'common.your_profile' } },
  rootScreens: {
    [LISTING_OVERVIEW]: { component: ListingOverview, title: 'listing_performance.screen_title' },
    [QUARLO_SCREEN]: { component: Quarlo, title: 'tools.quarlo.title' },
    [UNIFIED_LPI]: {
      component: UnifiedLPI,
      title: 'listing_performance.screen_title',
      options: UnifiedLPINavigationOptions
    },
    [UNIFIED_LPI_DATE_PICKER]: { component: lazyComponent(fetchUnifiedLPIDatePicker), title: 'datepicker.header' }
  }
}
