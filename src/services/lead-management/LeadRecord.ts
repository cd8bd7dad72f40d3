/** A coloured label that an agent can add to leads. */
export interface LeadLabel {
  labelId: string
  name: string
  type: 'primary' | 'secondary'
  backgroundColor: 'red' | 'green' | 'orange' | 'grey'
}

interface LeadListing {
  localizedTitle?: string
  /** "SALE" or "RENT". */
  typeCode?: string
  statusCode?: string
}

/** An enquiry from the lead to an agent. */
export interface LeadContact {
  contactDate: string
  /** Such as "WHATSAPP". */
  contactSource: string
}

export interface LeadInsights {
  /** "HOT", "WARM", "COLD", "NEW", "OLD" or "NA". */
  leadQuality?: string
  /** "AGENT", "CONSUMER" or "OTHER". */
  role?: string
  /** Latest first. */
  interestHistory?: LeadContact[]
  /** The property type that the enquirer views most often. */
  prefPropType1?: string
  /** The district that the enquirer views most often. */
  prefDistrictName1?: string
  /** Bedrooms and bathrooms, such as "3 - 2". */
  prefConfig1?: string
  /** How many agents the enquirer has contacted recently. */
  recentAgentContacts?: number
}

/** A lead, as returned in lists, for a single lead, and in the stream of new leads. */
export interface LeadRecord {
  leadId: string
  consumerName?: string
  consumerEmail?: string
  consumerMobile?: string
  /** For enquirers who hide their phone number. */
  whatsappUsername?: string
  /** The enquirer's account on the marketplace. */
  consumerUmstid?: string
  consumerMobileHash?: string
  enquirerType?: string
  createdOn: string
  updatedOn: string
  isRead: boolean
  isContacted: boolean
  /** "AGENT_LISTING" or "AGENT_PROFILE". */
  leadType: string
  listingId?: number
  listingDetails?: LeadListing
  /** What the enquirer wants: "BUY", "RENT", "SELL", "LET", "LEASE" or "OTHER". */
  reasonForContact?: string
  /** Whether the lead comes from another agent, who has a client for the listing. */
  isCoBrokeLead?: boolean
  /** Whether the listing is on both marketplaces of the country. */
  isCrossListingActive?: boolean
  /** "kvo" or "sbo", in upper or lower case. */
  marketplace?: string
  labels?: LeadLabel[]
  quality?: string
  lastInterestShown?: string
  lastInterestShownVia?: string
  leadInsights?: LeadInsights
  /** What the enquirer has shared, such as "budget" and "moveInDate". */
  consumerSharedPreferences?: Record<string, string | number | boolean | undefined>
}
