import { FieldName } from '@core/database/FieldName'
import { ListingTypeCodes } from '../../../../stores/listings/ListingTypeCodes'
import type { DateRecord, ListingRecord } from '../../record/ListingRecord'
import { isFilled } from '../../record/paths'
import { isOnRequest } from '../../record/price'
import { hasOwnPosition } from '../defaultPosition'
import { isFieldShown } from '../isFieldShown'
import type { Option } from '../options/ReferenceData'
import { propertyOf } from '../propertyOf'
import { isSame, textOf } from '../validation/values'
import { Attribute } from './Attribute'

export class FieldShownAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    return isFieldShown(this.value as FieldName, listing)
  }
}

export class OfGroupAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    return propertyOf(listing).group === this.value
  }
}

/** Condition that is met if the listing's unit can have a floor and a number. */
export class UnitNumberAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    return isFieldShown(FieldName.LocationAddressUnit, listing)
  }
}

/** Condition that is met unless buyers have to ask for the price. */
export class PriceFieldAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    return !isOnRequest(listing)
  }
}

export class MaintenanceFeeAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    return listing.typeCode === ListingTypeCodes.Sale && isFieldShown(FieldName.PriceMaintenanceFee, listing)
  }
}

export class FloorSizeFieldAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    return isFieldShown(FieldName.UnitDetailsFloorSizeValue, listing)
  }
}

/** True if another field's value differs from the rule's value, and this field has no options. */
export class NotEqualsAndNoDataAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord, options: readonly Option[] = []): boolean {
    return options.length === 0 && !isSame(this.read(listing), this.value)
  }
}

/** True if the building's number of floors is known. */
export class HasFloorsValueAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    return Number.parseInt(textOf(this.read(listing)), 10) > 0
  }
}

export class IntegerAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    const text = textOf(this.read(listing))
    return text.trim() !== '' && Number.isInteger(Number(text))
  }
}

/** True if the value only has digits, without a sign or decimals. */
export class OnlyIntegerAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    return /^\d+$/.test(textOf(this.read(listing)))
  }
}

export class EmptyValueAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    return !isFilled(this.read(listing))
  }
}

/** True if the home isn't available yet. */
export class DateBeforeReadyMoveAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    const { unix } = (this.read(listing) ?? {}) as DateRecord
    return Number(unix ?? 0) * 1000 > Date.now()
  }
}

/**
 * Condition that is met if the postal code was found on the map. Until then, the listing has the market's default
 * coordinates.
 */
export class IsValidPostalCodeAttribute extends Attribute {
  override isValid(_value: undefined, { location }: ListingRecord): boolean {
    return Boolean(location?.postalCode) && hasOwnPosition(location)
  }
}

export class ShowHighCeilingAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    return this.read(listing) === true && isFieldShown(FieldName.UnitDetailsIsHighCeiling, listing)
  }
}
