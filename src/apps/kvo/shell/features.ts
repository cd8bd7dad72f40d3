import { account } from '../features/account/feature'
import { accountManager } from '../features/account-manager/feature'
import { adCredits } from '../features/ad-credits/feature'
import { adProducts } from '../features/ad-products/feature'
import { agentVerification } from '../features/agent-verification/feature'
import { campaigns } from '../features/campaigns/feature'
import { debugMode } from '../features/debug-mode/feature'
import { deviceMedia } from '../features/device-media/feature'
import { slotBooking } from '../features/featured-agent/booking/feature'
import { featuredAgent } from '../features/featured-agent/feature'
import { floorPlans } from '../features/floor-plans/feature'
import { home } from '../features/home/feature'
import { information } from '../features/information/feature'
import { leadDetail } from '../features/leads/detail/feature'
import { leads } from '../features/leads/feature'
import { lexmire } from '../features/lexmire/feature'
import { listingCreation } from '../features/listing-creation/feature'
import { listingCreationV3 } from '../features/listing-creation-v3/feature'
import { listingEditor } from '../features/listing-editor/feature'
import { performanceDates } from '../features/listing-performance/dates/feature'
import { listingPerformance } from '../features/listing-performance/feature'
import { marketWatch } from '../features/market-watch/feature'
import { more } from '../features/more/feature'
import { myListings } from '../features/my-listings/feature'
import { notifications } from '../features/notifications/feature'
import { priceRevision } from '../features/price-revision/feature'
import { ratings } from '../features/ratings/feature'
import { scoutvale } from '../features/scoutvale/feature'
import { sharedFeatures } from '../features/shared-features/feature'
import { textEntry } from '../features/text-entry/feature'
import { tools } from '../features/tools/feature'
import { unitInsights } from '../features/unit-insights/feature'
import { upsell } from '../features/upsell/feature'
import { verifiedListing } from '../features/verified-listing/feature'
import { web } from '../features/web/feature'
import type { Feature } from '../kit/Feature'

/** All features for signed-in agents. */
export const features: Feature[] = [
  home,
  myListings,
  verifiedListing,
  listingCreation,
  listingCreationV3,
  listingEditor,
  listingPerformance,
  performanceDates,
  adProducts,
  campaigns,
  upsell,
  adCredits,
  sharedFeatures,
  featuredAgent,
  slotBooking,
  leads,
  leadDetail,
  notifications,
  marketWatch,
  ratings,
  account,
  agentVerification,
  tools,
  scoutvale,
  unitInsights,
  lexmire,
  more,
  web,
  accountManager,
  floorPlans,
  deviceMedia,
  information,
  priceRevision,
  textEntry,
  debugMode
]
