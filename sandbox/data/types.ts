import type { AutoRepostSchedule, ListingPromptInfo } from '@service/bff/ManagedListing'
import type { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import type { Marketplace } from '@service/wrapper-listings/Marketplace'

export type Country = 'sg' | 'my' | 'th'

/** The app has a build for each market. Sembrio is Malaysia's second marketplace. */
export type Market = Country | 'sembrio'

export type Brand = Marketplace

/** Thai texts exist only where Thailand's marketplace shows them. Everything else uses `en`. */
export interface LocalText {
  en: string
  th?: string
}

export interface Coordinates {
  latitude: number
  longitude: number
}

/** Levels from largest to smallest. An estate is a public housing town in Singapore. */
export type PlaceLevel = 'region' | 'state' | 'district' | 'city' | 'township' | 'estate'

export interface Place extends Coordinates {
  id: string
  country: Country
  level: PlaceLevel
  name: LocalText
  parentId?: string
  /** Usual sale price per square foot, or per square metre in Thailand. Prices of homes are based on it. */
  unitPrice: number
}

/** H is public housing, N condominiums and apartments, L landed houses, C commercial property. */
export type PropertyGroup = 'H' | 'N' | 'L' | 'C'

export interface UnitType {
  name: string
  bedrooms: number
  bathrooms: number
  /** Square feet, or square metres in Thailand. */
  area: number
}

export interface Project extends Coordinates {
  id: number
  country: Country
  name: LocalText
  group: PropertyGroup
  /** Code of the property sub-type, such as "CONDO" or "HDB". */
  typeCode: string
  typeName: LocalText
  /** ID of the smallest place that contains the project. `World.placesAbove` returns the larger ones. */
  placeId: string
  street: string
  streetNumber: string
  postalCode: string
  /** Addresses of the other blocks. */
  otherAddresses?: { streetNumber: string; postalCode: string }[]
  /** May be missing if an agent has entered the building by hand. */
  tenure?: 'FREEHOLD' | 'LEASE99'
  completionYear: number
  floors: number
  totalUnits: number
  developer: string
  facilities: string[]
  unitTypes: UnitType[]
  /** Usual sale price per square foot, or per square metre in Thailand. */
  unitPrice: number
  /** Whether an agent has entered the building by hand for a listing. Such buildings don't appear in searches. */
  isUnverified?: true
}

export interface Agency {
  id: number
  country: Country
  name: string
  licence: string
  address: string
  logo: string
}

export type CodeChannel = 'sms' | 'email' | 'whatsapp'

export interface Account {
  /** "NORMAL" or "CORPORATE". */
  type: string
  /** "AGENT" or "DEVELOPER". */
  subType: string
  /** Accounts with the code "DEVELOPER" can't use the app. */
  code: string
  description: string
  commercial: boolean
  residential: boolean
}

export interface Agent {
  id: number
  /** ID of the agent's user account, which is different from the agent ID in `id`. */
  userId: number
  /** The agent's ID in the tracking and billing services. */
  umstId: string
  market: Market
  country: Country
  brand: Brand
  /** ID of the same person's account on the country's other marketplace. */
  otherBrandId?: number
  username: string
  email: string
  emailVerified: boolean
  firstName: string
  lastName: string
  fullName: string
  phone: string
  photo: string
  jobTitle: string
  about: string
  licence: string
  agencyId: number
  roles: string[]
  account: Account
  package: { code: string; description: string; ends: string }
  /** `listingCredit` and `featuredCredit` exist only at Sembrio. */
  credits: Record<'adCredit' | 'universalCredit' | 'primeCredit' | 'listingCredit' | 'featuredCredit', number>
  /** Channels for sign-in codes. Empty if the agent only needs a password. */
  codeChannels: CodeChannel[]
  isLocked: boolean
  isVerified: boolean
  joined: string
}

export interface Media {
  id: number
  kind: 'photo' | 'floorPlan' | 'video' | 'virtualTour'
  caption: string
  status: 'ACT' | 'CONF' | 'CONV' | 'SUSP'
  url: string
  thumbnailUrl: string
  /** HTML that embeds a linked video, which has no file. */
  embedHtml?: string
  /** Why and when a moderator has suspended the media item, and the agent's appeal. */
  suspension?: { reason: string; moderatedAt?: string; appeal?: string }
  /** Position among the listing's media of this kind. Set by the upload, and updated when the order changes. */
  position?: number
}

export interface Listing extends Coordinates {
  id: number
  version: number
  agentId: number
  country: Country
  brand: Brand
  status: ListingStatus
  /** The copy of this listing on the country's other marketplace. */
  otherBrand?: { brand: Brand; status: ListingStatus }
  type: 'SALE' | 'RENT'
  projectId: number
  placeId: string
  title: LocalText
  description: LocalText
  price: number
  bedrooms: number
  bathrooms: number
  floorArea: number
  landArea?: number
  floor?: number
  furnishing?: 'UNFUR' | 'PART' | 'FULL'
  block?: string
  unit?: string
  /** Photos are in the order in which buyers see them. */
  media: Media[]
  /** ID of the photo or video that is the cover. Defaults to the first photo. */
  coverId?: number
  /** Other fields that the agent has filled in. The properties above take precedence. */
  details?: ListingPayload
  created: string
  firstPosted?: string
  lastPosted?: string
  expires?: string
  /** Paid placements, with codes such as "spotlight" or "boost-v2". */
  products: { code: string; starts: string; ends: string; isAuto?: boolean; credits?: number }[]
  autoRepost?: AutoRepostSchedule
  /** Question to the agent about the listing's status, for example whether the listing is still available. */
  prompt?: ListingPromptInfo
  verification?: { status: string; expires?: string }
  /** Whether the agent has to update the listing's location, because the place no longer exists. */
  isMisplaced?: true
  /** File name of the AI-generated video. Only "tour.mp4" exists. Other names stand for deleted videos. */
  aiVideo?: string
  /** Totals of the last 30 days. */
  statistics: { impressions: number; views: number }
  qualityScore: number
  note?: string
}

export interface Lead {
  id: string
  agentId: number
  listingId?: number
  type: 'AGENT_LISTING' | 'AGENT_PROFILE'
  intent: 'BUY' | 'RENT' | 'SELL' | 'LET'
  quality: 'HOT' | 'WARM' | 'COLD' | 'NEW' | 'OLD'
  /** How the enquirer got in touch. */
  channel: 'WHATSAPP' | 'CALL' | 'EMAIL' | 'SMS' | 'LINE'
  platform: 'WEB' | 'IOS' | 'ANDROID'
  /** Marketplace on which the enquirer found the agent. */
  brand: Brand
  isFromAgent: boolean
  /** Whether the enquirer is an agent with a client for the listing. */
  isCoBroke?: true
  name?: string
  phone?: string
  email?: string
  /** WhatsApp username, for enquirers who don't share their phone number. */
  whatsappName?: string
  message?: string
  created: string
  updated: string
  isRead: boolean
  isContacted: boolean
  /** IDs of the labels that the agent has given this lead. */
  labels: string[]
}
