/** A short coloured name that an agent gives to leads. */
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

/** One time that the enquirer got in touch. */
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
  /** The latest first. */
  interestHistory?: LeadContact[]
  /** The type of property that the enquirer looks at most, and its district. */
  prefPropType1?: string
  prefDistrictName1?: string
  /** Bedrooms and bathrooms, as in "3 - 2". */
  prefConfig1?: string
  /** How many agents the enquirer has written to of late. */
  recentAgentContacts?: number
}

/** An enquiry, as lists, the open lead and the stream of new ones tell of it. */
export interface LeadRecord {
  leadId: string
  consumerName?: string
  consumerEmail?: string
  consumerMobile?: string
  /** For enquirers who show no number. */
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
  /** Comes from an agent who has a customer for the listing. */
  isCoBrokeLead?: boolean
  /** The listing stands on both marketplaces of the country. */
  isCrossListingActive?: boolean
  /** "kvo" or "sbo", in any case. */
  marketplace?: string
  labels?: LeadLabel[]
  quality?: string
  lastInterestShown?: string
  lastInterestShownVia?: string
  leadInsights?: LeadInsights
  /** What the enquirer has told, such as "budget" and "moveInDate". */
  consumerSharedPreferences?: Record<string, string | number | boolean | undefined>
}
