import type { ListingCard } from './ListingCard'
import type { ProfileEvent } from './ProfileEvent'
import type { ProfilePost } from './ProfilePost'

/** The profile that visitors of the marketplace see, as the service gives it. */
export interface AgentProfile {
  agent: ProfileAgent
  agency: { name: string; agencyLogo: string; licenseId: string }
  ratings?: { averageRating: number; numberOfRatings: number }
  /** The photos or the one video behind the agent's name. */
  carouselImage?: CoverMedia[]
  socialProfile?: SocialProfile | null
  personalVideoLinkLegacy?: string
  agentAwards?: Award[]
  agentLanguages?: SpokenLanguage[]
  agentSkills?: AgentSkill[]
  services?: Specialization[]
  operatesIn?: { regions: Area[]; hdbEstates: Area[] }
  transactionHistory?: TransactionHistory
  /** The one review that the agent chose to show; lists that the agent's package does not allow are missing. */
  featuredReviews?: FeaturedReview | FeaturedReview[]
  highlightedListings?: ListingCard[]
  agentEvents?: ProfileEvent[]
  posts?: ProfilePost[]
  sellerPitch?: SellerPitchRecord
  contact?: { phone: string; email: string }
  shouldShowActiveListings: boolean
  /** Set for packages that offer the short profile only. */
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
  /** Missing until the agent first writes one. */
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

/** A picture or document of the profile. */
export interface ProfileMedia {
  id?: number
  mediaId?: number
  mediaUrl: string
  /** A photo without the frame that is drawn into `mediaUrl`. */
  originalFileUrl?: string
  mimeType: string
}

export interface CoverMedia extends ProfileMedia {
  id: number
  mediaId: number
  agentId: number
  /** "IMAGE", "MOVIE", or a linked "Video". */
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

/** A link that the agent has not given is null, empty or missing. */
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

/** What the agent tells owners who think of selling. */
export interface SellerPitchRecord {
  isSellerProfileEnabled: boolean
  sellerProfileText: string
}
