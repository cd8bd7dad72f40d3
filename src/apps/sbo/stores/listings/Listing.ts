import type { EventListing } from '../../base/analytics/EventFields'
import type { DateLike } from '../../base/formats/DateFormatter'
import type { LocalizedText } from '../../base/formats/localize'
import type { Quote } from '../../base/quotes/Quote'

interface Coded {
  code?: number | null
  description?: string | null
}

interface Level {
  id?: string | null
  nanoId?: string | null
  text?: LocalizedText | null
}

export interface ListingImage {
  id?: number | string | null
  path?: string | null
  url?: string | null
  width?: number | null
  height?: number | null
  isKVOMedia?: boolean | null
}

/** What the signed-in agent may do with a listing. */
type ListingPermissions = Partial<
  Record<
    | 'canPublishListing'
    | 'canOfflineListing'
    | 'canDeleteListing'
    | 'canDuplicateListing'
    | 'canEditListing'
    | 'canUpgradeListing'
    | 'canReAdvertiseListing'
    | 'canExtendListing',
    boolean | null
  >
>

/** A listing as the service answers it. Each document asks for a part of it; the service sends `null` for the rest. */
export interface Listing extends EventListing {
  /** A text of digits. */
  id: string
  /** Its tier. */
  listingProduct?: (Coded & { id?: number | null; label?: string | null }) | null
  location?: {
    level1?: Level | null
    level2?: Level | null
    level3?: Level | null
    level5?: Level | null
    address?: LocalizedText | null
    postalCode?: string | null
  } | null
  propertyCategoryType?: Coded | null
  saleableArea?: number | null
  grossArea?: number | null
  grossAreaMeasurement?: Coded | null
  images?: ListingImage[] | null
  /** What its tiers cost. */
  upgrade?: Quote[] | null
  /** The tier renews itself. */
  isAutoUpgrade?: boolean | null
  /** Of the tier, in days. */
  productDuration?: number | null
  productUpgradeDate?: DateLike
  productExpiryDate?: DateLike
  nextRotationDate?: DateLike
  /** When the listing itself ends. */
  expiryDate?: DateLike
  /** When it came into its status. A listing that is advertised again has come online again. */
  statusDate?: DateLike
  isDegraded?: boolean | null
  config?: { createdVersion?: number | null } | null
  requestorListingPermission?: ListingPermissions | null
  extension?: {
    /** It lacks details that buyers need. */
    isMigrationUpdateRequired?: boolean | null
    /** It may be reactivated all the same. */
    isWithinMigrationGracePeriod?: boolean | null
  } | null
}
