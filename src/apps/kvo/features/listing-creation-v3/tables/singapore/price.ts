import type { FieldConfig, FieldsConfig, FlowWithLabel } from '../FieldConfig'
import { ComponentsMapEnum as Component, type FieldKey, Fields, ValidationMapperEnum } from '../names'
import { kindPaths, referencePaths } from './watchedPaths'

export const priceFlow: readonly (FieldKey | FlowWithLabel)[] = [
  Fields.PriceType,
  Fields.Price,
  Fields.MonthlyRent,
  Fields.MaintenanceFee,
  Fields.PriceUnitNumber
]

const price: FieldConfig = {
  field: 'listing.data.price.value',
  component: Component.PriceInput,
  dataAutomationId: 'price',
  validations: { required: true, type: 'number' },
  validationMapperFunction: ValidationMapperEnum.PriceValidationMapper,
  conditionalRenderingFields: ['listing.data.typeCode', 'listing.data.price.type']
}

export const priceConfig: FieldsConfig = {
  [Fields.PriceType]: {
    field: 'listing.data.price.type',
    component: Component.RadioGroup,
    label: 'Price type',
    dataAutomationId: 'price-type',
    validations: { type: 'string' },
    referenceDataMapperFunction: 'priceTypeReferenceMapper',
    referenceDataMapperFields: referencePaths
  },
  [Fields.Price]: { ...price, label: 'Price', conditionalRenderingFunction: 'priceConditionalMapper' },
  [Fields.MonthlyRent]: {
    ...price,
    label: 'Monthly rent',
    conditionalRenderingFunction: 'monthlyRentConditionalMapper'
  },
  [Fields.MaintenanceFee]: {
    field: 'listing.data.propertyUnit.maintenanceFee',
    component: Component.PriceInput,
    label: 'Monthly maintenance fee',
    dataAutomationId: 'maintenance-fee',
    validations: { type: 'number' },
    conditionalRenderingFunction: 'maintenanceFeeConditionalMapper',
    conditionalRenderingFields: kindPaths
  },
  [Fields.PriceUnitNumber]: {
    field: 'listing.data.location.unit',
    component: Component.UnitNumberInput,
    label: 'Unit number',
    dataAutomationId: 'price-unit-number',
    validations: { type: 'string' },
    conditionalRenderingFunction: 'priceUnitNumberConditionalMapper',
    // Don't watch the unit number itself, or the field would disappear while the agent is typing.
    conditionalRenderingFields: kindPaths
  }
}
