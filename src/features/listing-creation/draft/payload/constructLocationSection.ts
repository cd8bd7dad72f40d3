import { FieldName } from '@core/database/FieldName'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import type { PayloadSource } from './PayloadSource'
import { RepositoryHelpers } from './RepositoryHelpers'

type Location = NonNullable<ListingPayload['location']>

export function constructLocationSection(source: PayloadSource): Location {
  const { street, googleMapsPlusCode: plusCode } = source.draft
  const { Street, GoogleMapsPlusCode } = ListingEditPermissionsKey
  return {
    address: constructLocationAddress(source),
    street: source.valueOf(FieldName.Street, street, Street),
    googleMapsPlusCode: source.valueOf(FieldName.GoogleMapsPlusCode, plusCode?.trim(), GoogleMapsPlusCode),
    hdbEstate: constructHdbEstate(source)
  }
}

function constructLocationAddress(source: PayloadSource): Location['address'] {
  const { draft, visibility, isUpdate } = source
  const { LocationAddressBlock, LocationAddressFloor, LocationAddressUnit, LocationMaskUnitNumber } = FieldName
  const { PostalCode, UnitNumberBlock, UnitNumberFloor, UnitNumberUnit, UnitNumberHidden } = ListingEditPermissionsKey
  const floor = RepositoryHelpers.sanitizeFloor(draft.locationAddressFloor)
  const isNumberMasked = visibility.isMaskUnitNumberVisible ? draft.locationMaskUnitNumber : false
  const isMaskSent = visibility.isMaskUnitNumberVisible || source.valueIfHidden('isMaskUnitNumberVisible') === null

  const address = {
    postalCode: source.valueOf(FieldName.PostalCode, draft.postalCode, PostalCode),
    block: source.valueOf(LocationAddressBlock, draft.locationAddressBlock, UnitNumberBlock),
    floor: source.valueOf(LocationAddressFloor, floor, UnitNumberFloor),
    unit: source.valueOf(LocationAddressUnit, RepositoryHelpers.unitOf(draft), UnitNumberUnit),
    maskLocation: visibility.isMaskedLocationVisible ? Boolean(draft.maskedLocation) : undefined,
    maskUnitNumber: !isUpdate
      ? isNumberMasked
      : isMaskSent && source.isEditable(LocationMaskUnitNumber, UnitNumberHidden)
        ? Boolean(isNumberMasked)
        : undefined
  }
  // Omit a new listing's address if all of its values are empty or false.
  const hasAddress = isUpdate || Object.values(address).some(Boolean)
  return hasAddress ? address : undefined
}

/**
 * Returns the estate of an HDB (public housing) flat. Omits the estate if the agent lacks the permission to change it,
 * because null would clear it.
 */
function constructHdbEstate(source: PayloadSource): Location['hdbEstate'] {
  const { draft, visibility, isUpdate } = source
  const { HdbEstate } = ListingEditPermissionsKey
  const isEditable = source.isEditable(FieldName.HdbEstate, HdbEstate)
  const estate = visibility.isHDBVisible && draft.hdbEstate ? draft.hdbEstate : undefined
  if (!isUpdate) return isEditable && estate ? { code: estate } : undefined
  if (isEditable) return { code: getEditableVisibleValue(estate) }
  return draft.listingEditPermissions?.[HdbEstate] === false ? undefined : null
}

const getEditableVisibleValue = (value: number | string | undefined) => (value === undefined ? null : Number(value))
