import '../fonts/install'
import { createFoundation, type Foundation } from '../foundation/createFoundation'
import { ListingCreationRadii } from '../theme/componentRadii'

const core = createFoundation()
const listingCreation = createFoundation({ radii: ListingCreationRadii, defaultTestIDs: true })
const kelvaro = createFoundation()

/**
 * The packages of the design system, each with its foundation. Packages with the same foundation share its theme and
 * basic components. Where a package has its own variant of a component, the variant is defined in the folder with the
 * package's name.
 */
export const packages = {
  /** Used by the app root, the result screens and Sembrio's own screens. */
  core,
  /** Used by Quarlo, which shows past property sales, and by some dialogs of the agent profile. */
  sharedFeatures: core,
  /** Used by the listing performance insights and the verified-agent screens. */
  insights: core,
  /** Used by the overview of all listings. */
  listingOverview: core,
  agentProfile: core,
  listingCreation,
  /** Used by Kelvaro's own screens. */
  kelvaro
} satisfies Record<string, Foundation>
