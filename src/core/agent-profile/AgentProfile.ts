import type { ListingCard } from './ListingCard'
import type { ProfileEvent } from './ProfileEvent'
import type { ProfilePost } from './ProfilePost'

/** An agent's public profile on the marketplace, as returned by the service. */
export interface AgentProfile {
  agent: ProfileAgent
  agency: { name: string; agencyLogo: string; licenseId: string }
  ratings?: { averageRating: number; numberOfRatings: number }
  /** The cover: several photos, or one video. */
  carouselImage?: CoverMedia[]
  socialProfile?: SocialProfile | null
  personalVideoLinkLegacy?: string
  agentAwards?: Award[]
  agentLanguages?: SpokenLanguage[]
  agentSkills?: AgentSkill[]
  services?: Specialization[]
  operatesIn?: { regions: Area[]; hdbEstates: Area[] }
  transactionHistory?: TransactionHistory
  /**
   * The agent's featured review, which may come in a list. Like `highlightedListings`, `agentEvents` and `posts`, this
   * field is missing if the agent's subscription package doesn't include it.
   */
  featuredReviews?: FeaturedReview | FeaturedReview[]
  highlightedListings?: ListingCard[]
  agentEvents?: ProfileEvent[]
  posts?: ProfilePost[]
  sellerPitch?: SellerPitchRecord
  contact?: { phone: string; email: string }
  shouldShowActiveListings: boolean
  /** Whether to offer an upgrade, because the agent's subscription package only includes the short profile. */
  shouldShowUpgradeSection: boolean
  shouldShowProfilePhotoEdit: boolean
  shouldShowSellerProfileSection: boolean
  shouldShowBackgroundSlideshowEdit: boolean
}

interface ProfileAgent {
  id: number
  packageType: string
  statusCode: string
  licenseId: string
  firstName: string
  lastName: string
  isVerified: boolean
  /** Missing until the agent has entered a job title. */
  jobTitle?: string | null
  aboutYou: string
  accountType: string
  workingSince?: string
  emailId: string
  profileImage?: ProfileMedia[]
  frameColor?: string | null
  frameText?: string | null
}

export interface FeaturedReview {
  'overall-rating'?: number
  reviewText?: string
}

/** A picture or document on the profile. */
export interface ProfileMedia {
  id?: number
  mediaId?: number
  mediaUrl: string
  /** URL of the photo without the coloured frame that agents can add. The picture at `mediaUrl` includes the frame. */
  originalFileUrl?: string
  mimeType: string
}

export interface CoverMedia extends ProfileMedia {
  id: number
  mediaId: number
  agentId: number
  /** "IMAGE", "MOVIE", or "Video" for a linked video. */
  mediaType: string
  mediaClass: string
  isPrimary: 0 | 1
  sortOrder: number
  thumbnail: string
  originalFileUrl: string
  modifiedFileUrl?: string
}

export interface SocialLinks {
  website: string
  facebookLink: string
  instagramLink: string
  tiktokLink: string
  youtubeLink: string
  linkedinLink: string
}

/** The agent's links, such as to social media. A link that wasn't entered is null, empty or missing. */
export type SocialProfile = { id?: number } & {
  [Link in keyof SocialLinks | 'twitterLink' | 'personalVideoLink']?: string | null
}

interface Award {
  id: number
  title: string
  /** From 1 to 12. */
  issuedMonth: number
  issuedYear: number
  issuedBy?: string
  description?: string
}

interface SpokenLanguage {
  languageId: number
  language: string
}

interface AgentSkill {
  skillsId: number
  name: string
  code: string
}

export interface Specialization {
  id: number
  description: string
  code: string
}

export interface Area {
  code: string
  description?: string
}

type Counted<K extends string, T> = Partial<Record<K, T>>

interface TransactionHistory {
  total: number
  transactionType: Counted<
    'newSale' | 'resale' | 'roomRental' | 'wholeRental',
    { count: number } & Counted<'condo' | 'hdb' | 'landed', { count: number; locations: string[] }>
  >
  clientType: Counted<'sellerCount' | 'buyerCount' | 'landLordCount' | 'tenantCount', number>
}

/** The agent's pitch to owners who may want to sell. */
export interface SellerPitchRecord {
  isSellerProfileEnabled: boolean
  sellerProfileText: string
}
