import { FLOOR_AREA_UNIT } from '../../../base/constants/countries'
import { type FormatMessage, useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import type { ListingRecord, Size } from '../record/ListingRecord'
import { read } from '../record/paths'
import { isOnRequest } from '../record/price'
import { SerializerType } from '../record/SerializerType'
import { floorAreaOf } from '../record/units'
import type { FieldRule } from '../rules/RuleSet'
import { convertFloorSizeValue, currencyOf } from './values'

interface NumberAffixes {
  prefix?: string
  suffix?: string
  /** Price per square foot or, in Thailand, per square metre, formatted for display. */
  perSize?: string
}

const { Dimensions, FloorArea, FloorAreaTh } = SerializerType

/** Returns the currency or unit to show beside a number. Must be called in an observer. */
export function useNumberAffixes({ name, serializer }: FieldRule): NumberAffixes {
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  if (name === 'price' || name === 'maintenanceFee') return { prefix: `${currencyOf(formatMessage)}\u00a0` }
  const unit = serializer && editor.pick(listing => unitOf(listing, serializer))
  if (!unit) return {}
  return {
    suffix: formatMessage({ id: `edit_listings.unit.${unit}` }),
    perSize: name === 'floor_area' ? editor.pick(listing => perSizeOf(listing, formatMessage)) : undefined
  }
}

function perSizeOf(listing: ListingRecord, formatMessage: FormatMessage) {
  const price = Number(listing.price?.value)
  const size = floorAreaOf(listing)
  return price && size && !isOnRequest(listing) ? convertFloorSizeValue(formatMessage, size, price) : undefined
}

function unitOf(listing: ListingRecord, { name, field }: NonNullable<FieldRule['serializer']>) {
  if (name === FloorArea || name === FloorAreaTh) return FLOOR_AREA_UNIT
  if (name !== Dimensions) return undefined
  return (read(listing, field) as Size[] | null | undefined)?.[0]?.unit === 'ft' ? 'ft' : 'm'
}
