import { fetchListingCreation } from '@feature/listing-creation/fetchListingCreation'
import type { ListingCreationParams } from '@feature/listing-creation/flow/routeAtoms'
import type { Screen } from '@feature/listing-creation/flow/Screen'
import { fetchListingOverview } from '@feature/listing-overview/fetchListingOverview'
import { fetchQuarlo } from '@feature/quarlo/fetchQuarlo'
import { fetchUnifiedLPI, fetchUnifiedLPIDatePicker } from '@feature/unified-lpi/fetchUnifiedLPI'
import { AGENT_LISTING_REPORT, LISTING_CREATION, QUARLO_NATIVE, UNIFIED_LPI } from '../../base/navigation/screenNames'
import type { Feature } from '../../kit/Feature'
import { lazyScreen } from '../../kit/lazyScreen'
import { ListingReportDrawerItem } from './ListingReportDrawerItem'
import { QuarloDrawerItem } from './QuarloDrawerItem'
import { texts } from './texts'

type SharedFeaturesTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends SharedFeaturesTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [UNIFIED_LPI]: { listingId?: string | number } | undefined
    [QUARLO_NATIVE]: { locale?: string } | undefined
    /** The date picker of the listing insights. */
    UnifiedLPIDatePicker: undefined
    [AGENT_LISTING_REPORT]: undefined
    /** `screen` is the step to open first. */
    [LISTING_CREATION]: (ListingCreationParams & { screen?: Screen }) | undefined
  }
}

const UnifiedLPI = lazyScreen('insights', async () => {
  const [{ SboUnifiedLPINavigator }] = await Promise.all([import('./SboUnifiedLPINavigator'), fetchUnifiedLPI()])
  return SboUnifiedLPINavigator
})

const ListingReport = lazyScreen('listing_report', async () => {
  const [{ SboListingOverviewNavigator }] = await Promise.all([
    import('./SboListingOverviewNavigator'),
    fetchListingOverview()
  ])
  return SboListingOverviewNavigator
})

const Quarlo = lazyScreen('quarlo', async () => {
  const [{ SboQuarloNavigator }] = await Promise.all([import('./SboQuarloNavigator'), fetchQuarlo()])
  return SboQuarloNavigator
})

/** Sembrio's entry points to the features shared with Kelvaro. */
export const sharedFeatures: Feature = {
  texts,
  drawerScreens: {
    [AGENT_LISTING_REPORT]: { component: ListingReport },
    [QUARLO_NATIVE]: { component: Quarlo }
  },
  insights: {
    listingReport: {
      component: ListingReportDrawerItem,
      isFor: ({ featureToggle }) => featureToggle?.isAgentListingReportAppEnabled === true
    },
    quarlo: {
      component: QuarloDrawerItem,
      isFor: ({ featureToggle, capabilityPermission }) =>
        featureToggle?.isAgentQuarloEnabled === true && capabilityPermission?.canAccessQuarlo === true
    }
  },
  rootScreens: {
    // Open this as a root screen, so that the listing report stays mounted below.
    [UNIFIED_LPI]: { component: UnifiedLPI },
    [LISTING_CREATION]: { component: lazyScreen('listing_page', fetchListingCreation) },
    UnifiedLPIDatePicker: { component: lazyScreen('choose_date', fetchUnifiedLPIDatePicker) }
  }
}
