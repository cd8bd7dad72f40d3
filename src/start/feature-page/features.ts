import { fetchListingCreation } from '@feature/listing-creation/fetchListingCreation'
import { featureScreen } from './featureScreen'

/**
 * What the page can open, by the route's name: the late screen, and the properties that a flavour would give it.
 *
 *   Insights: featureScreen(
 *     async () => (await import('@feature/insights/InsightsNavigator')).InsightsNavigator,
 *     ({ listingId = '' }, agent) => ({ listingId, agentId: agent.id })
 *   )
 *
 * A screen that a feature opens by name in the root stack has a line, too. It may read its own route.
 */
export const features = {
  /** `screen` names the step to open. */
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
  }))
} satisfies Record<string, ReturnType<typeof featureScreen>>
