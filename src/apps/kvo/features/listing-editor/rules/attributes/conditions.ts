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

/** Holds if the unit has a floor and a number. */
export class UnitNumberAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    return isFieldShown(FieldName.LocationAddressUnit, listing)
  }
}

/** Holds if the listing has a price, not one on request. */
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

/** Holds if another field has a different value, and this one has no options. */
export class NotEqualsAndNoDataAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord, options: readonly Option[] = []): boolean {
    return options.length === 0 && !isSame(this.read(listing), this.value)
  }
}

/** Holds if the building's number of floors is known. */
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

/** Holds for digits only, without a sign or decimals. */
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

/** Holds if the home isn't available yet. */
export class DateBeforeReadyMoveAttribute extends Attribute {
  override isValid(_value: undefined, listing: ListingRecord): boolean {
    const { unix } = (this.read(listing) ?? {}) as DateRecord
    return Number(unix ?? 0) * 1000 > Date.now()
  }
}

/** Holds if the postal code has set the listing's position. Another code resets it to the market's default. */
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
