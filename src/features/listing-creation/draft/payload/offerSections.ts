import { FieldName } from '@core/database/FieldName'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { getNumberFieldValue } from './fieldValues'
import type { EarlierDraft, PayloadSource } from './PayloadSource'
import { RepositoryHelpers } from './RepositoryHelpers'

/** Contact details of the lister, the agent in charge of the listing: type in the payload, and field in the draft. */
export const listerContacts = [
  ['name', 'listerName'],
  ['mobile', 'listerMobile'],
  ['phone', 'listerPhone'],
  ['email', 'listerEmail'],
  ['line', 'listerLineId']
] as const

/**
 * Returns the lister's contact details, or nothing if there are none, because the agent is the lister then. If contact
 * details have just been cleared, returns an empty list, which clears them on the server, too.
 */
export function constructContactInfo(source: PayloadSource): ListingPayload {
  const contacts = listerContacts.flatMap(([type, field]) => {
    const value = source.valueOf(field, source.draft[field])
    return value ? [{ type, value }] : []
  })
  const hasContacts = ({ draft }: Pick<EarlierDraft, 'draft'>) => listerContacts.some(([, field]) => draft[field])
  const isEmptied =
    source.isUpdate &&
    (listerContacts.some(([, field]) => source.draft[field] === '') ||
      (source.earlier.some(hasContacts) && !hasContacts(source)))
  if (contacts.length === 0 && !isEmptied) return {}
  const licence = source.valueOf(FieldName.ListerLicense, source.draft.listerLicense)
  // Without a lister type, the lister is an agent, not an agency.
  const type = source.draft.listerType ?? 'agent'
  return { lister: { type, metaByType: { [type]: { licence, contacts } } } }
}

/**
 * Returns whether the listing is an auction. Reads the auction switch instead of the sub-type, because turning the
 * switch off and on again clears the sub-type, but keeps the auction's date.
 */
function isAuction({ draft, visibility }: PayloadSource): boolean {
  return visibility.isAuctionVisible === true && (draft.auctionDateToggled ?? Boolean(draft.datesAuction))
}

export function constructListingType(source: PayloadSource): ListingPayload {
  const { listingTypeCode: code } = source.draft
  if (code === 'OPT') return { listingType: { code: 'SALE', subTypeCode: 'OPT' } }
  if (!source.isEditable(FieldName.ListingTypeCode, ListingEditPermissionsKey.ListingType)) return {}
  const mayChangeAuction = source.isEditable(FieldName.AuctionListing, ListingEditPermissionsKey.AuctionListing)
  const wasOption = source.earlier.some(({ draft }) => draft.listingTypeCode === 'OPT')
  const isSubTypeSent = mayChangeAuction || wasOption
  return { listingType: { code, ...(isSubTypeSent && { subTypeCode: isAuction(source) ? 'AUC' : null }) } }
}

export function constructDates(source: PayloadSource): ListingPayload {
  const { datesAvailable, datesAuction } = source.draft
  return {
    dates: {
      available: source.valueOf(FieldName.DatesAvailable, timestampOf(datesAvailable)),
      auction: source.valueOf(FieldName.AuctionDateToggled, isAuction(source) ? timestampOf(datesAuction) : undefined)
    }
  }
}

function timestampOf(date: string | null) {
  const milliseconds = date ? Date.parse(date) : Number.NaN
  return Number.isNaN(milliseconds) ? undefined : { timestamp: Math.floor(milliseconds / 1000) }
}

export function constructLease(source: PayloadSource): ListingPayload {
  const { leaseCode, leaseText, leaseYearRemaining } = source.draft
  const { LeaseCode, LeaseYearRemaining } = FieldName
  const years = getNumberFieldValue(leaseYearRemaining || null, true)
  return {
    lease: {
      code: source.valueOf(LeaseCode, leaseCode),
      text: source.valueOf(LeaseCode, leaseText),
      yearRemaining: source.valueOf(LeaseYearRemaining, years, ListingEditPermissionsKey.LeaseYearRemaining)
    }
  }
}

export const constructCobroke = (source: PayloadSource): ListingPayload => ({
  cobroke: source.valueOf(FieldName.Cobroke, source.draft.cobroke)
})

export function constructPricingSection(source: PayloadSource): ListingPayload {
  const { priceType, priceValue, priceMaintenanceFee } = source.draft
  return {
    price: {
      type: source.valueOf(FieldName.PriceValue, priceType),
      min: source.valueOf(FieldName.PriceValue, priceValue),
      maintenanceFee: source.valueOf(FieldName.PriceMaintenanceFee, priceMaintenanceFee)
    }
  }
}

/**
 * Returns the reference number, and its note if that field is visible. Omits a hidden note, because null would clear it
 * on the server.
 */
export const constructReferenceInfo = (source: PayloadSource): ListingPayload => ({
  referenceNumber: source.valueOf(FieldName.ReferenceNumber, source.draft.referenceNumber),
  ...(source.visibility.isReferenceNoteVisible && {
    referenceNote: source.valueOf(FieldName.ReferenceNote, source.draft.referenceNote)
  })
})

export const getParkingFee = (source: PayloadSource): string | null | undefined =>
  source.valueOf(FieldName.ParkingFee, source.draft.parkingFee, ListingEditPermissionsKey.ParkingFees)

/** Omits an empty headline or description. Only new listings need both. */
export function constructHeadlineAndDescriptionForUpdate({ draft }: PayloadSource): ListingPayload {
  return {
    headlines: draft.primaryHeadlineText ? RepositoryHelpers.convertHeadline(draft) : undefined,
    descriptions: draft.primaryDescriptionText ? RepositoryHelpers.convertDescription(draft) : undefined
  }
}
