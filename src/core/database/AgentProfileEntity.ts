import type { AgentProfile, Area, FeaturedReview, ProfileMedia } from '../agent-profile/AgentProfile'
import { boolean, nullableJson, number, text } from './columns'
import { entity, type RecordOf } from './entity'

/** What the service gives under this name. */
type Part<Name extends keyof AgentProfile> = Readonly<NonNullable<AgentProfile[Name]>>

// Screens tell a value that the service sent as null from one that it did not send.
export const agentProfileTableScheme = {
  agentId: number.required,
  packageType: text.required,
  statusCode: text.required,
  firstName: text.required,
  lastName: text.required,
  isVerified: boolean.required,
  jobTitle: nullableJson<string>(),
  /** The last answer carried no job title. */
  jobTitleWasUndefined: boolean.optional,
  aboutYou: text.required,
  accountType: text.required,
  workingSince: nullableJson<string>(),
  emailId: text.required,
  profileImage: nullableJson<readonly ProfileMedia[]>(),
  agentAwards: nullableJson<Part<'agentAwards'>>(),
  agentLicenceId: text.required,
  agencyName: text.required,
  agencyLogoUrl: text.required,
  agencyLicenceId: text.required,
  reviewsAndRatings: nullableJson<Part<'ratings'>>(),
  featuredReviews: nullableJson<FeaturedReview>(),
  highlightedListings: nullableJson<Part<'highlightedListings'>>(),
  socialProfile: nullableJson<Part<'socialProfile'>>(),
  agentLanguages: nullableJson<Part<'agentLanguages'>>(),
  agentSkills: nullableJson<Part<'agentSkills'>>(),
  services: nullableJson<Part<'services'>>(),
  operatesIn: nullableJson<{
    readonly regions?: readonly Area[]
    /** A change of the estates stores their descriptions as names. */
    readonly hdbEstates?: readonly (Area & { readonly name?: string })[]
  }>(),
  transactionHistory: nullableJson<Part<'transactionHistory'>>(),
  backgroundMedia: nullableJson<Part<'carouselImage'>>(),
  frameColor: nullableJson<string>(),
  personalVideoLinkLegacy: nullableJson<string>(),
  frameText: nullableJson<string>(),
  contact: nullableJson<Part<'contact'>>(),
  agentEvents: nullableJson<Part<'agentEvents'>>(),
  posts: nullableJson<Part<'posts'>>(),
  sellerPitch: nullableJson<Part<'sellerPitch'>>(),
  shouldShowActiveListings: boolean.optional,
  shouldShowUpgradeSection: boolean.optional,
  shouldShowProfilePhotoEdit: boolean.optional,
  shouldShowSellerProfileSection: boolean.optional,
  shouldShowBackgroundSlideshowEdit: boolean.optional
}

export type AgentProfileEntity = RecordOf<typeof agentProfileTableScheme>
export const AgentProfileEntity = entity('agentProfile', agentProfileTableScheme)
