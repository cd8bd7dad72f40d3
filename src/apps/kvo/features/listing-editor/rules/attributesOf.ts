import { FieldName } from '@core/database/FieldName'
import { Countries, type Country } from '../../../base/constants/build'
import { longestTexts } from '../form/limits'
import { FieldType, TypeOfAttributes as Kind } from './kinds'
import type { AttributeRule } from './RuleSet'

const hidden = { type: FieldType.Hidden, value: true }
/** For conditions that only hide a field: leaves the result of earlier ones as it is. */
const nothing = { type: FieldType.Message }

const setting = (is: Kind, value: unknown): AttributeRule => ({ is, value })

const everywhere: Record<string, AttributeRule> = {
  ...Object.fromEntries(
    Object.values(FieldName).map(name => [name, { is: Kind.Asked, value: name, onAction: hidden }])
  ),
  priced: { is: Kind.PriceField, onAction: hidden },
  with_maintenance: { is: Kind.MaintenanceFee, onAction: hidden },
  with_floor_area: { is: Kind.FloorSizeField, onAction: hidden },
  with_unit_number: { is: Kind.UnitNumberField, onAction: hidden },
  with_high_ceiling: { is: Kind.ShowHighCeiling, field: '$.propertyUnit.isHighCeiling', onAction: hidden },
  available_later: {
    is: Kind.DateBeforeReadyMove,
    field: '$.dates.available',
    onAction: hidden,
    onSuccess: nothing
  },
  homes_alone: { is: Kind.OfGroup, value: 'C', onSuccess: hidden },
  business_alone: { is: Kind.OfGroup, value: 'C', onAction: hidden, onSuccess: nothing },

  addresses: setting(Kind.ListingLocations, true),
  [Kind.AutofocusExceptionPropertyId]: setting(Kind.AutofocusExceptionPropertyId, true),
  required_mark: setting(Kind.ShowRequired, '*'),
  times: setting(Kind.Separator, '×'),
  dash: setting(Kind.Separator, '-'),
  count_headline: setting(Kind.Counter, longestTexts.headline),
  count_description: setting(Kind.Counter, longestTexts.description)
}

/** Conditions for showing fields, and settings for their components. */
export const attributesOf = (market: Country): Record<string, AttributeRule> => ({
  ...everywhere,
  // Elsewhere, many buildings share a postal code.
  ...(market === Countries.Sg && { unknown_place: { is: Kind.IsValidPostalCode, onSuccess: hidden } })
})
