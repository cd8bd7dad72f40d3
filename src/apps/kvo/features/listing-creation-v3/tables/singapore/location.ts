import type { FieldConfig, FieldsConfig, FlowWithLabel } from '../FieldConfig'
import { ComponentsMapEnum as Component, type FieldKey, Fields, ValidationMapperEnum } from '../names'
import { categoryPaths, kindPaths, referencePaths } from './watchedPaths'

const isTemporary = 'listing.isTemporaryProperty'

export const locationFlow: readonly (FieldKey | FlowWithLabel)[] = [
  Fields.LocationSearch,
  {
    id: 'location-details',
    hideDivider: true,
    conditionalRenderingFunction: 'locationDetailsConditionalMapper',
    conditionalRenderingFields: [isTemporary, 'listing.data.property.id', 'listing.data.property.temporaryId'],
    childrenFlow: [
      Fields.PostalCodeChoice,
      Fields.PostalCodeFixed,
      Fields.PostalCodeTyped,
      Fields.PropertyType,
      Fields.PropertySubType,
      Fields.Street,
      Fields.District,
      Fields.HdbEstate,
      Fields.Tenure,
      Fields.TenureTyped,
      Fields.CompletionYear,
      Fields.MaskLocation
    ]
  }
]

const tenure: FieldConfig = {
  field: 'listing.data.property.tenureCode',
  component: Component.Dropdown,
  label: 'Tenure',
  placeholder: 'Choose a tenure',
  dataAutomationId: 'tenure',
  referenceDataMapperFunction: 'tenureReferenceMapper',
  referenceDataMapperFields: categoryPaths,
  conditionalRenderingFields: [isTemporary]
}

export const locationConfig: FieldsConfig = {
  [Fields.LocationSearch]: {
    field: 'listing.data.property.name',
    component: Component.LocationSearch,
    label: 'Where is it?',
    placeholder: 'Search by building, project or street',
    dataAutomationId: 'location-search',
    validations: { required: true, type: 'string', max: 100 }
  },
  [Fields.PostalCodeChoice]: {
    field: 'listing.data.location.id',
    component: Component.Dropdown,
    label: 'Postal code',
    placeholder: 'Choose the block',
    dataAutomationId: 'postal-code-choice',
    validations: { required: true, type: 'number' },
    referenceDataMapperFunction: 'postalCodeReferenceMapper',
    referenceDataMapperFields: ['app.projectDetail'],
    conditionalRenderingFunction: 'postalCodeChoiceConditionalMapper',
    conditionalRenderingFields: [isTemporary, 'app.projectDetail'],
    onChangeFunction: 'addressChangeListener'
  },
  [Fields.PostalCodeFixed]: {
    field: 'listing.data.location.postalCode',
    component: Component.StaticText,
    label: 'Postal code',
    dataAutomationId: 'postal-code-fixed',
    conditionalRenderingFunction: 'postalCodeFixedConditionalMapper',
    conditionalRenderingFields: [isTemporary, 'app.projectDetail']
  },
  [Fields.PostalCodeTyped]: {
    field: 'listing.data.location.postalCode',
    component: Component.PostalCodeInput,
    label: 'Postal code',
    placeholder: 'Six digits',
    dataAutomationId: 'postal-code-typed',
    validations: { required: true, type: 'string' },
    validationMapperFunction: ValidationMapperEnum.TemporaryPropertyPostalCodeValidationMapper,
    children: [{ code: '', description: '', dataAutomationId: 'postal-code-input', props: { maxLength: 6 } }],
    conditionalRenderingFunction: 'temporaryPropertyConditionalMapper',
    conditionalRenderingFields: [isTemporary],
    onChangeFunction: 'postalCodeChangeListener'
  },
  [Fields.PropertyType]: {
    field: 'listing.data.property.typeGroup',
    component: Component.SelectionCard,
    label: 'Property type',
    dataAutomationId: 'property-type',
    validations: { required: true, type: 'string' },
    referenceDataMapperFunction: 'propertyTypeReferenceMapper',
    referenceDataMapperFields: categoryPaths,
    onChangeFunction: 'propertyTypeChangeListener'
  },
  [Fields.PropertySubType]: {
    field: 'listing.data.property.typeCode',
    component: Component.Dropdown,
    label: 'Property subtype',
    placeholder: 'Choose a subtype',
    dataAutomationId: 'property-sub-type',
    validations: { required: true, type: 'string' },
    referenceDataMapperFunction: 'propertySubTypeReferenceMapper',
    referenceDataMapperFields: [...kindPaths, 'referenceData']
  },
  [Fields.Street]: {
    field: 'listing.data.location.streetName1',
    component: Component.Input,
    label: 'Street',
    dataAutomationId: 'street',
    validations: { type: 'string', max: 250 },
    conditionalRenderingFunction: 'temporaryPropertyConditionalMapper',
    conditionalRenderingFields: [isTemporary]
  },
  [Fields.District]: {
    field: 'listing.data.location.districtCode',
    component: Component.Dropdown,
    label: 'District',
    placeholder: 'Choose a district',
    dataAutomationId: 'district',
    validations: { required: true, type: 'string' },
    referenceDataMapperFunction: 'districtReferenceMapper',
    referenceDataMapperFields: referencePaths,
    conditionalRenderingFunction: 'districtConditionalMapper',
    conditionalRenderingFields: [isTemporary, 'listing.data.property.typeCode']
  },
  [Fields.HdbEstate]: {
    field: 'listing.data.location.hdbEstateCode',
    component: Component.Dropdown,
    label: 'HDB estate',
    placeholder: 'Choose an estate',
    dataAutomationId: 'hdb-estate',
    validations: { required: true, type: 'string' },
    referenceDataMapperFunction: 'hdbEstateReferenceMapper',
    referenceDataMapperFields: referencePaths,
    conditionalRenderingFunction: 'hdbEstateCodeConditionalMapper',
    conditionalRenderingFields: [isTemporary, 'listing.data.property.typeGroup']
  },
  // Optional, because some projects have no tenure.
  [Fields.Tenure]: {
    ...tenure,
    validations: { type: 'string' },
    conditionalRenderingFunction: 'projectConditionalMapper'
  },
  [Fields.TenureTyped]: {
    ...tenure,
    validations: { required: true, type: 'string' },
    conditionalRenderingFunction: 'temporaryPropertyConditionalMapper'
  },
  [Fields.CompletionYear]: {
    field: 'listing.data.property.topYear',
    component: Component.Input,
    label: 'Completion year (TOP)',
    placeholder: 'e.g. 2015',
    dataAutomationId: 'completion-year',
    validations: { type: 'integer', min: 1850, max: 2050 },
    children: [{ code: '', description: '', dataAutomationId: 'completion-year-input', props: { maxLength: 4 } }],
    conditionalRenderingFunction: 'completionYearConditionalMapper',
    conditionalRenderingFields: ['listing.data.property.typeCode']
  },
  [Fields.MaskLocation]: {
    field: 'listing.data.location.maskLocation',
    component: Component.Switch,
    label: 'Location on the map',
    placeholder: 'Show buyers only the area',
    dataAutomationId: 'mask-location',
    validations: { type: 'boolean' },
    onChangeFunction: 'maskLocationChangeListener'
  }
}
