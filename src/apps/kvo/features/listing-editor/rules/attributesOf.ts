import { FieldName } from '@core/database/FieldName'
import { Countries, type Country } from '../../../base/constants/build'
import { longestTexts } from '../form/limits'
import { FieldType, TypeOfAttributes as Kind } from './kinds'
import type { AttributeRule } from './RuleSet'

const hidden = { type: FieldType.Hidden, value: true }
/**
 * Empty action for conditions that may hide a field, but must not show it. Without an action, a condition that is true
 * shows the field, even if an earlier condition has hidden it.
 */
const noAction = { type: FieldType.Message }

const setting = (is: Kind, value: unknown): AttributeRule => ({ is, value })

const everywhere: Record<string, AttributeRule> = {
  ...Object.fromEntries(
    Object.values(FieldName).map(name => [name, { is: Kind.FieldShown, value: name, onAction: hidden }])
  ),
  with_price: { is: Kind.PriceField, onAction: hidden },
  with_maintenance: { is: Kind.MaintenanceFee, onAction: hidden },
  with_floor_area: { is: Kind.FloorSizeField, onAction: hidden },
  with_unit_number: { is: Kind.UnitNumberField, onAction: hidden },
  with_high_ceiling: { is: Kind.ShowHighCeiling, field: '$.propertyUnit.isHighCeiling', onAction: hidden },
  available_later: {
    is: Kind.DateBeforeReadyMove,
    field: '$.dates.available',
    onAction: hidden,
    onSuccess: noAction
  },
  residential_only: { is: Kind.OfGroup, value: 'C', onSuccess: hidden },
  commercial_only: { is: Kind.OfGroup, value: 'C', onAction: hidden, onSuccess: noAction },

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
  // Only Singapore's postal codes identify a building, so the fields about the building can be hidden there.
  ...(market === Countries.Sg && { unknown_postal_code: { is: Kind.IsValidPostalCode, onSuccess: hidden } })
})
