import { boolean, nullableJson, number, text } from './columns'
import { entity, type RecordOf } from './entity'

export interface SocialProfile {
  readonly id?: number
  readonly website?: string | null
  readonly facebookLink?: string | null
  readonly instagramLink?: string | null
  readonly tiktokLink?: string | null
  readonly twitterLink?: string | null
  readonly youtubeLink?: string | null
  readonly linkedinLink?: string | null
  readonly personalVideoLink?: string | null
}

export interface CoverMedia {
  readonly id: number
  readonly isPrimary: number
  readonly mediaClass: string
  readonly mediaType: string
  readonly mimeType: string
  readonly sortOrder: number
  readonly thumbnail: string
  readonly mediaId: number
  readonly agentId: number
  readonly mediaUrl: string
  readonly originalFileUrl: string
}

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
  profileImage: nullableJson<unknown>(),
  agentAwards: nullableJson<unknown>(),
  agentLicenceId: text.required,
  agencyName: text.required,
  agencyLogoUrl: text.required,
  agencyLicenceId: text.required,
  reviewsAndRatings: nullableJson<unknown>(),
  featuredReviews: nullableJson<unknown>(),
  highlightedListings: nullableJson<unknown>(),
  socialProfile: nullableJson<SocialProfile>(),
  agentLanguages: nullableJson<readonly { readonly languageId: number; readonly language: string }[]>(),
  agentSkills: nullableJson<unknown>(),
  services: nullableJson<unknown>(),
  operatesIn: nullableJson<{
    readonly hdbEstates?: readonly { readonly name: string; readonly code: string }[] | null
    readonly regions?: unknown
  }>(),
  transactionHistory: nullableJson<{ readonly total?: number }>(),
  backgroundMedia: nullableJson<readonly CoverMedia[]>(),
  frameColor: nullableJson<string>(),
  personalVideoLinkLegacy: nullableJson<string>(),
  frameText: nullableJson<string>(),
  contact: nullableJson<unknown>(),
  agentEvents: nullableJson<unknown>(),
  posts: nullableJson<unknown>(),
  sellerPitch: nullableJson<unknown>(),
  shouldShowActiveListings: boolean.optional,
  shouldShowUpgradeSection: boolean.optional,
  shouldShowProfilePhotoEdit: boolean.optional,
  shouldShowSellerProfileSection: boolean.optional,
  shouldShowBackgroundSlideshowEdit: boolean.optional
}

export type AgentProfileEntity = RecordOf<typeof agentProfileTableScheme>
export const AgentProfileEntity = entity('agentProfile', agentProfileTableScheme)
