import type { AgentProfile, Area, FeaturedReview, ProfileMedia } from '../agent-profile/AgentProfile'
import { boolean, nullableJson, number, text } from './columns'
import { entity, type RecordOf } from './entity'

/** The type of a field of `AgentProfile`, without null and undefined. */
type Part<Name extends keyof AgentProfile> = Readonly<NonNullable<AgentProfile[Name]>>

// Use `nullableJson` instead of optional columns, since screens distinguish between null and a missing value.
export const agentProfileTableScheme = {
  agentId: number.required,
  packageType: text.required,
  statusCode: text.required,
  firstName: text.required,
  lastName: text.required,
  isVerified: boolean.required,
  jobTitle: nullableJson<string>(),
  /** Whether the last response had no job title. */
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
    /** `name` is the estate's description. Missing until the agent has edited the estates. */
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
