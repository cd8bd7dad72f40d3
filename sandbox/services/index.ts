import type { Hono } from 'hono'
import { adCredits } from './ad-credits'
import { adsProducts } from './ads-products'
import { agentAiProducts } from './agent-ai-products'
import { agentApi } from './agent-api'
import { agentInsights } from './agent-insights'
import { agentListings } from './agent-listings'
import { agentPartner } from './agent-partner'
import { agentPerformance } from './agent-performance'
import { agentSearch } from './agent-search'
import { agentService } from './agent-service'
import { agentVerifier } from './agent-verifier'
import { aiService } from './ai-service'
import { analytics } from './analytics'
import { authentication } from './authentication'
import { autoRepost } from './auto-repost'
import { autocomplete } from './autocomplete'
import { bff } from './bff'
import { billingSelfserve } from './billing-selfserve'
import { contentValidator } from './content-validator'
import { dashboard } from './dashboard'
import { datascienceRuvane } from './datascience-ruvane'
import { downloads } from './downloads'
import { experimentAgent } from './experiment-agent'
import { featureFlags } from './feature-flags'
import { featuredAgents } from './featured-agents'
import { geocoding } from './geocoding'
import { gravono } from './gravono'
import { identityCheck, identityCheckPage } from './identity-checks'
import { leadCounts } from './lead-counts'
import { leadDownloads } from './lead-downloads'
import { leadLabels } from './lead-labels'
import { leadManagement } from './lead-management'
import { leadStream } from './lead-stream'
import { lexmire } from './lexmire'
import { licenceBoard } from './licence-board'
import { listingChecks } from './listing-checks'
import { listingEditor, listingMedia } from './listing-editor'
import { listingFeedback } from './listing-feedback'
import { listingManagement } from './listing-management'
import { listingOverviews } from './listing-overviews'
import { listingRanks } from './listing-ranks'
import { listings } from './listings'
import { locations } from './locations'
import { mapTiles } from './map-tiles'
import { marketWatch } from './market-watch'
import { marketplaceBff } from './marketplace-bff'
import { marketplaceWeb } from './marketplace-web'
import { media, openMedia } from './media'
import { messaging } from './messaging'
import { moderation, openModeration } from './moderation'
import { monetization } from './monetization'
import { outage } from './outage'
import { pictures } from './pictures'
import { prefixSearch } from './prefix-search'
import { productAuto } from './product-auto'
import { projectDetails } from './project-details'
import { quarlo } from './quarlo'
import { referenceTables } from './reference-tables'
import { remoteConfiguration } from './remote-configuration'
import { sembrio } from './sembrio'
import { sembrioWeb } from './sembrio-web'
import { openSf2, sf2 } from './sf2'
import { transactionData } from './transactions'
import { variablePricing } from './variable-pricing'
import { webPages } from './web-pages'
import { wrapperListings } from './wrapper-listings'

/** Routers by service name. If a service has several routers, the first one with a matching route responds. */
// biome-ignore lint/suspicious/noExplicitAny: routers with and without sign-in
export const services: Record<string, Hono<any> | Hono<any>[]> = {
  'ads-products': adsProducts,
  'agent-ai-products': agentAiProducts,
  'agent-api': agentApi,
  'agent-insights': [agentInsights, listingOverviews, listingRanks],
  'agent-listings': agentListings,
  'agent-offerings': webPages,
  'agent-partner': agentPartner,
  'agent-performance': agentPerformance,
  'agent-search': agentSearch,
  'agent-service': agentService,
  'agent-verifier': [identityCheckPage, agentVerifier, identityCheck, licenceBoard],
  'agent-web': webPages,
  'ai-service': [aiService, experimentAgent],
  analytics,
  authentication,
  'auto-repost': autoRepost,
  autocomplete,
  bff: [bff, listingMedia, listingManagement, dashboard, adCredits],
  'billing-selfserve': billingSelfserve,
  'commercial-web': marketplaceWeb,
  'content-validator': contentValidator,
  'datascience-ruvane': datascienceRuvane,
  downloads,
  'experiment-agent': experimentAgent,
  'featured-agents': featuredAgents,
  'feature-flags': featureFlags,
  geocoding,
  gravono,
  'help-centre': webPages,
  'lead-management': [leadManagement, leadCounts, leadLabels, leadDownloads, leadStream],
  lexmire,
  'listing-feedback': listingFeedback,
  listings: [listingChecks, listings],
  locations,
  'map-tiles': mapTiles,
  'market-watch': marketWatch,
  'marketplace-bff': marketplaceBff,
  'marketplace-web': marketplaceWeb,
  media: [openMedia, media],
  messaging,
  moderation: [openModeration, moderation],
  monetization,
  outage,
  pictures,
  'panorama-player': sembrioWeb,
  'prefix-search': prefixSearch,
  'product-auto': productAuto,
  'project-details': projectDetails,
  quarlo,
  'quarlo-web': sembrioWeb,
  'remote-configuration': remoteConfiguration,
  // These services have their own base URLs.
  sembrio,
  'sembrio-accounts': sembrioWeb,
  'sembrio-assets': sembrio,
  'sembrio-images': sembrio,
  'sembrio-lead-survey': sembrioWeb,
  'sembrio-web': sembrioWeb,
  sf2: [openSf2, sf2, listingEditor, referenceTables],
  transactions: transactionData,
  'variable-pricing': variablePricing,
  'wrapper-listings': wrapperListings
}
