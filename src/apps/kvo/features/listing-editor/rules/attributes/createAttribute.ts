import { TypeOfAttributes } from '../kinds'
import type { AttributeRule } from '../RuleSet'
import { Attribute } from './Attribute'
import {
  DateBeforeReadyMoveAttribute,
  EmptyValueAttribute,
  FieldShownAttribute,
  FloorSizeFieldAttribute,
  HasFloorsValueAttribute,
  IntegerAttribute,
  IsValidPostalCodeAttribute,
  MaintenanceFeeAttribute,
  NotEqualsAndNoDataAttribute,
  OfGroupAttribute,
  OnlyIntegerAttribute,
  PriceFieldAttribute,
  ShowHighCeilingAttribute,
  UnitNumberAttribute
} from './conditions'

const classes: Partial<Record<string, new (rule: AttributeRule) => Attribute>> = {
  [TypeOfAttributes.FieldShown]: FieldShownAttribute,
  [TypeOfAttributes.OfGroup]: OfGroupAttribute,
  [TypeOfAttributes.UnitNumberField]: UnitNumberAttribute,
  [TypeOfAttributes.PriceField]: PriceFieldAttribute,
  [TypeOfAttributes.NotEqualsAndNoData]: NotEqualsAndNoDataAttribute,
  [TypeOfAttributes.HasFloorsValue]: HasFloorsValueAttribute,
  [TypeOfAttributes.Integer]: IntegerAttribute,
  [TypeOfAttributes.Empty]: EmptyValueAttribute,
  [TypeOfAttributes.DateBeforeReadyMove]: DateBeforeReadyMoveAttribute,
  [TypeOfAttributes.MaintenanceFee]: MaintenanceFeeAttribute,
  [TypeOfAttributes.FloorSizeField]: FloorSizeFieldAttribute,
  [TypeOfAttributes.OnlyInteger]: OnlyIntegerAttribute,
  [TypeOfAttributes.IsValidPostalCode]: IsValidPostalCodeAttribute,
  [TypeOfAttributes.ShowHighCeiling]: ShowHighCeilingAttribute
}

export const createAttribute = (rule: AttributeRule | undefined): Attribute | undefined =>
  rule && new (classes[rule.is] ?? Attribute)(rule)
