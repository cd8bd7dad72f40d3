import type { DateLike } from '../../base/formats/DateFormatter'
import type { LocalizedText } from '../../base/formats/localize'

/** Listing credits, ad credits, featured credits, and universal credits, which replace ad credits. */
export type CreditType = 'listing' | 'adcredit' | 'credit' | 'universalcredit'

export interface SummaryType {
  code?: number | null
  description?: string | null
}

/** Credits of one type from one subscription package. */
export interface PackageCredits {
  expiryDate?: string | null
  /** Whether the credits were carried over from the previous package. */
  isCarryOver?: boolean | null
  total?: number | null
  summaryType?: SummaryType | null
}

export interface InventoryItem {
  type: CreditType
  statuses?: { provisioned?: number | null; used?: number | null; available?: number | null } | null
  statusBreakdown?: { provisioned?: PackageCredits[] | null; available?: PackageCredits[] | null } | null
}

/** Credits before or after a conversion to another type. */
export interface ConversionRecord {
  type?: string | null
  fromType?: string | null
  /** The marketplace of the credits: "sbo" or "kvo". */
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
  /** Codes of the specialist package's requirements that the agent doesn't meet. */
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

/** A place where the agent is a specialist, with the number of listings to keep online there. */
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
