import type { AutoRepostSchedule, ListingPromptInfo } from '@service/bff/ManagedListing'
import type { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import type { Marketplace } from '@service/wrapper-listings/Marketplace'

export type Country = 'sg' | 'my' | 'th'

/** The builds of the app; Sembrio is the second marketplace of Malaysia. */
export type Market = Country | 'sembrio'

export type Brand = Marketplace

/** Thai texts exist where Thailand's marketplace shows them; every other reader takes `en`. */
export interface LocalText {
  en: string
  th?: string
}

export interface Coordinates {
  latitude: number
  longitude: number
}

/** From the largest to the smallest; an estate is one of Singapore's public housing towns. */
export type PlaceLevel = 'region' | 'state' | 'district' | 'city' | 'township' | 'estate'

export interface Place extends Coordinates {
  id: string
  country: Country
  level: PlaceLevel
  name: LocalText
  parentId?: string
  /** Usual sale price of a square foot (in Thailand of a square metre); the prices of homes follow from it. */
  unitPrice: number
}

/** H public housing, N condominiums and apartments, L landed houses, C business space. */
export type PropertyGroup = 'H' | 'N' | 'L' | 'C'

export interface UnitType {
  name: string
  bedrooms: number
  bathrooms: number
  /** Square feet; square metres in Thailand. */
  area: number
}

export interface Project extends Coordinates {
  id: number
  country: Country
  name: LocalText
  group: PropertyGroup
  /** Code of the property's sub-type, such as "CONDO" or "HDB". */
  typeCode: string
  typeName: LocalText
  /** The smallest place that the project lies in; `World.placesAbove` gives the larger ones. */
  placeId: string
  street: string
  streetNumber: string
  postalCode: string
  /** Of its other blocks. */
  otherAddresses?: { streetNumber: string; postalCode: string }[]
  /** Of a building that an agent typed in, only what they said. */
  tenure?: 'FREEHOLD' | 'LEASE99'
  completionYear: number
  floors: number
  totalUnits: number
  developer: string
  facilities: string[]
  unitTypes: UnitType[]
  /** Usual sale price of a unit of area here. */
  unitPrice: number
  /** A building that an agent typed in for one listing; no search finds it. */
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
  /** The rule that the account falls under; "DEVELOPER" may not use the app. */
  code: string
  description: string
  commercial: boolean
  residential: boolean
}

export interface Agent {
  id: number
  /** The account that the agent signs in with, as the agent's record and page know it. */
  userId: number
  /** The agent's identifier in the tracking and billing services. */
  umstId: string
  market: Market
  country: Country
  brand: Brand
  /** The same person's id on the country's other marketplace. */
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
  /** Listings and their tiers are paid with credits of their own at Sembrio alone. */
  credits: Record<'adCredit' | 'universalCredit' | 'primeCredit' | 'listingCredit' | 'featuredCredit', number>
  /** Where sign-in codes are sent; empty when the password is enough. */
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
  /** The markup of a linked film, which has no file. */
  embedHtml?: string
  /** Why it is suspended, when a person looked at it, and what the agent said to that. */
  suspension?: { reason: string; moderatedAt?: string; appeal?: string }
  /** The one that its upload has asked for, or that was counted since. */
  place?: number
}

export interface Listing extends Coordinates {
  id: number
  version: number
  agentId: number
  country: Country
  brand: Brand
  status: ListingStatus
  /** The same listing on the country's other marketplace. */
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
  /** The photos stand in the order in which buyers see them. */
  media: Media[]
  /** A photo or video; without it, the first photo. */
  coverId?: number
  /** The rest of what the agent entered; what stands above replaces it. */
  details?: ListingPayload
  created: string
  firstPosted?: string
  lastPosted?: string
  expires?: string
  /** Paid placements, by their code, such as "spotlight" or "boost-v2". */
  products: { code: string; starts: string; ends: string; isAuto?: boolean; credits?: number }[]
  autoRepost?: AutoRepostSchedule
  /** What was reported about it, or what its agent said of its state. */
  prompt?: ListingPromptInfo
  verification?: { status: string; expires?: string }
  /** The place does not exist any more where the listing says it is. */
  isMisplaced?: true
  /** The name of its film, which the sandbox may not have any more. */
  aiVideo?: string
  /** Of the last 30 days. */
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
  /** Where the enquirer has found the agent. */
  brand: Brand
  isFromAgent: boolean
  /** From an agent who has a customer for the listing. */
  isCoBroke?: true
  name?: string
  phone?: string
  email?: string
  /** In the place of a number. */
  whatsappName?: string
  message?: string
  created: string
  updated: string
  isRead: boolean
  isContacted: boolean
  /** Ids of the agent's labels. */
  labels: string[]
}
