import '../fonts/install'
import { createFoundation, type Foundation } from '../foundation/createFoundation'
import { ListingCreationRadii } from '../theme/componentRadii'

const core = createFoundation()
const listingCreation = createFoundation({ radii: ListingCreationRadii, defaultTestIDs: true })
const kelvaro = createFoundation()

/**
 * The packages of the design system, each with its foundation. Packages with the same foundation share its theme and
 * basic components. Differences of a single component family are in the folder with the package's name.
 */
export const packages = {
  /** The app root, the result screens and the Sembrio flavour. */
  core,
  /** Quarlo. */
  sharedFeatures: core,
  /** The listing performance insights and the verified agent. */
  insights: core,
  /** The overview of all listings. */
  listingOverview: core,
  /** The agent profile. */
  agentProfile: core,
  /** The listing-creation flow. */
  listingCreation,
  /** The Kelvaro flavour. */
  kelvaro
} satisfies Record<string, Foundation>
