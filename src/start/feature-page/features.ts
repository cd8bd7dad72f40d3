import { fetchAgents } from '@feature/agents/fetchAgents'
import { fetchListingCreation } from '@feature/listing-creation/fetchListingCreation'
import { fetchListingOverview } from '@feature/listing-overview/fetchListingOverview'
import { fetchUnifiedLPI, fetchUnifiedLPIDatePicker } from '@feature/unified-lpi/fetchUnifiedLPI'
import { toLpiEntrySource } from '@feature/unified-lpi/LpiEntrySource'
import { fetchVerifiedAgent } from '@feature/verified-agent/fetchVerifiedAgent'
import { BuildProfile } from '@platform/build/BuildProfile'
import { brandOf, regionOf } from '@service/defaults'
import { featureScreen } from './featureScreen'

/**
 * Screens that the page can open, by route name, with the props that the Kelvaro or Sembrio app would pass. A new
 * feature in `src/features/insights` would be added like this:
 *
 *   Insights: featureScreen(
 *     async () => (await import('@feature/insights/InsightsNavigator')).InsightsNavigator,
 *     ({ listingId = '' }, agent) => ({ listingId, agentId: agent.id })
 *   )
 *
 * Screens that a feature opens by name in the root stack also need an entry. They can read their own route.
 */
export const features = {
  AgentProfile: featureScreen(fetchAgents, (_, { id }, navigate) => ({
    agentId: String(id),
    onOpenRatings: () => navigate('Ratings', {}),
    onOpenListing: listingId => navigate('Listings', { listingId })
  })),
  /** The URL's `screen` parameter names the step to open. */
  ListingCreation: featureScreen(fetchListingCreation, ({ id, creditConversionUrl, ...flags }) => ({
    route: {
      params: {
        id: id ? Number(id) : undefined,
        creditConversionUrl,
        unifiedAdProductAppEnabled: flags.unifiedAdProductAppEnabled === 'true',
        nkvPackageAppEnabled: flags.nkvPackageAppEnabled === 'true',
        lcv2ProjectPhotosAppSboEnabled: flags.lcv2ProjectPhotosAppSboEnabled === 'true'
      }
    }
  })),
  ListingOverview: featureScreen(fetchListingOverview, ({ status }, { id }, navigate) => ({
    agentId: String(id),
    initialStatusCode: status,
    onBack: () => navigate('FeaturePage', {}),
    viewInsightsRoute: { name: 'UnifiedLPI', getParams: listing => ({ ...listing, entrySource: 'alo' }) },
    showExportError: () => navigate('ExportError', {}),
    showFeedbackSuccess: () => navigate('FeedbackThanks', {})
  })),
  UnifiedLPI: featureScreen(fetchUnifiedLPI, ({ listingId = '', entrySource, ...flags }, { id }, navigate) => ({
    listingId,
    agentId: String(id),
    entrySource: toLpiEntrySource(entrySource),
    isBuyerSearchEnabled: flags.isBuyerSearchEnabled === 'true',
    isAdProductsMappingEnabled: flags.isAdProductsMappingEnabled === 'true',
    onNavigateToLeads: (listingId: string) => navigate('Leads', { listingId })
  })),
  UnifiedLPIDatePicker: featureScreen(fetchUnifiedLPIDatePicker),
  VerifiedAgent: featureScreen(fetchVerifiedAgent, ({ small }, { id }) => ({
    agentId: String(id),
    brand: brandOf(BuildProfile.current),
    agentCountry: regionOf(BuildProfile.current),
    dorvelleAccountUrl: 'https://dorvelle.test/account',
    cardSize: small ? 'small' : 'large',
    showRenVerification: true
  }))
} satisfies Record<string, ReturnType<typeof featureScreen>>
