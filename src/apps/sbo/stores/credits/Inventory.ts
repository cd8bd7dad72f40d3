import type { DateLike } from '../../base/formats/DateFormatter'
import type { LocalizedText } from '../../base/formats/localize'

/** Listing credits, ad credits, featured credits, and those that take the place of ad credits. */
export type CreditType = 'listing' | 'adcredit' | 'credit' | 'universalcredit'

export interface SummaryType {
  code?: number | null
  description?: string | null
}

/** What one package holds of a kind of credits. */
export interface PackageCredits {
  expiryDate?: string | null
  /** They are left from the package before. */
  isCarryOver?: boolean | null
  total?: number | null
  summaryType?: SummaryType | null
}

export interface InventoryItem {
  type: CreditType
  statuses?: { provisioned?: number | null; used?: number | null; available?: number | null } | null
  statusBreakdown?: { provisioned?: PackageCredits[] | null; available?: PackageCredits[] | null } | null
}

/** Credits that became others, or what they became. */
export interface ConversionRecord {
  type?: string | null
  fromType?: string | null
  /** The marketplace that they were good for: "sbo" or "kvo". */
  brand?: string | null
  statuses?: { provisioned?: number | null } | null
  statusBreakdown?: { provisioned?: PackageCredits[] | null } | null
}

export interface Inventory {
  provisionedBy?: { provisioned?: InventoryItem[] | null; conversion?: ConversionRecord[] | null }[] | null
}

export interface SubscriptionRecord {
  name?: string | null
  endDate?: string | null
  isNewPackage?: boolean | null
}

interface Phone {
  number?: string | null
  phoneCodeReference?: { label?: string | null } | null
}

export interface AccountManager {
  avatar?: string | null
  displayName?: string | null
  email?: string | null
  contact?: { agentEmail?: string | null; primaryPhone?: Phone | null; didPhone?: Phone | null } | null
}

export interface SummarySpecialist {
  /** Why the agent does not get what the package promises. */
  errors?: string[] | null
  config?: {
    listingNumber?: number | null
    productGroup?: { code?: number | null; description?: string | null } | null
  } | null
}

interface Place {
  id?: string | null
  nanoId?: string | null
  text?: LocalizedText | null
}

/** One place in which the agent keeps a number of listings of a tier online. */
export interface SpecialistDetail {
  id: string
  numberOfListing?: number | null
  status?: { code?: number | null; label?: string | null } | null
  type?: { code?: number | null; label?: string | null } | null
  building?: Place | null
  locationLevel2?: Place | null
  startDate?: DateLike
  expiryDate?: DateLike
  config?: { listingNumber?: number | null; productGroup?: { label?: string | null } | null } | null
}
