export const Marketplaces = { Kvo: 'kvo', Sbo: 'sbo' } as const
export type Marketplace = (typeof Marketplaces)[keyof typeof Marketplaces]

interface Named {
  text?: string | null
  code?: number | null
}
interface Area extends Named {
  measurementUnit?: { code?: number | null } | null
  value?: number | null
}
interface Price {
  currencyCode?: string | null
  fixed?: number | null
}

/** A listing in a lead, or in the results of the lead search. Its texts are in one language only. */
export interface LeadListing {
  id?: string | null
  agentId?: string | null
  formattedTitle?: string | null
  channel?: Named | null
  propertyType?: Named | null
  status?: Named | null
  salePrice?: Price | null
  rentPrice?: Price | null
  bedroom?: Named | null
  bathroom?: Named | null
  description?: string | null
  images?: { url?: string | null }[] | null
  landArea?: Area | null
  builtUp?: Area | null
  location?: {
    formattedAddress?: string | null
    level1?: Named | null
    level2?: Named | null
    level3?: Named | null
    level4?: Named | null
    level5?: Named | null
    postalCode?: Named | null
  } | null
}

export interface Enquirer {
  name?: string | null
  email?: string | null
  mobile?: string | null
  /** WhatsApp username of an enquirer without a phone number. */
  whatsappUsername?: string | null
}

/** An enquirer in the results of the lead search. */
export interface FoundEnquirer extends Enquirer {
  mobileHash?: string | null
}

interface LeadInsights {
  leadRole?: string | null
  searchingSince?: string | null
  /** How many agents the enquirer has contacted recently. */
  recentAgentContacts?: number | null
  /** "HOT", "WARM", "COLD", "NEW" or "OLD". */
  qualityType?: string | null
  histories?: { source?: string | null; timestamp?: string | null }[] | null
  /** What the enquirer is looking for. Only the first entry is used. */
  preferences?:
    | {
        listing?: {
          priceDesc?: string | null
          locationDesc?: string | null
          propertyTypeDesc?: string | null
          configurationDesc?: string | null
        } | null
      }[]
    | null
}

/** An enquiry. The list loads fewer fields than the details screen. */
export interface Lead {
  id: string
  createdDate?: string | null
  updatedDate?: string | null
  /** How the enquirer got in touch, such as "PHONE_REVEAL". */
  sources?: string[] | null
  /** "AGENT_LISTING" or "AGENT_PROFILE". */
  type?: string | null
  isCrossListingActive?: boolean | null
  targetUserLegacyIdSbo?: string | null
  marketplace?: string | null
  enquirer?: Enquirer | null
  isVerified?: boolean | null
  isRead?: boolean | null
  insights?: LeadInsights | null
  /** "SALE", "BUY" or "OTHER". */
  intentType?: string | null
  listingDetail?: LeadListing | null
  listingPreviewLink?: string | null
}
