import { FeatureSource } from '../../../../base/constants/listingCodes'
import type { FieldConfig, FieldsConfig, FlowWithLabel } from '../FieldConfig'
import { ComponentsMapEnum as Component, type FieldKey, Fields } from '../names'
import { categoryPaths, kindPaths, referencePaths } from './watchedPaths'
import { yesOrNo } from './yesOrNo'

export const unitDetailsFlow: readonly (FieldKey | FlowWithLabel)[] = [
  {
    id: 'rooms',
    hideDivider: true,
    conditionalRenderingFunction: 'residentialRoomsConditionalMapper',
    conditionalRenderingFields: kindPaths,
    childrenFlow: [Fields.Bedrooms, Fields.Bathrooms]
  },
  {
    id: 'room',
    hideDivider: true,
    conditionalRenderingFunction: 'residentialRoomTypeConditionalMapper',
    conditionalRenderingFields: kindPaths,
    childrenFlow: [Fields.RoomType, Fields.Bathrooms]
  },
  Fields.HdbType,
  Fields.FloorArea,
  Fields.RoomSize,
  Fields.LandArea,
  Fields.PlotArea,
  {
    id: 'floor-details',
    hideDivider: true,
    conditionalRenderingFunction: 'floorDetailsConditionalMapper',
    conditionalRenderingFields: kindPaths,
    childrenFlow: [Fields.FloorLevel, Fields.UnitNumber]
  },
  {
    id: 'seller',
    label: 'Seller',
    conditionalRenderingFunction: 'sellerConditionalMapper',
    conditionalRenderingFields: kindPaths,
    childrenFlow: [Fields.SellerResidency, Fields.QuotaSpr, Fields.QuotaEthnic]
  },
  {
    id: 'tenancy-rules',
    label: 'Rules for tenants',
    conditionalRenderingFunction: 'tenancyRulesConditionalMapper',
    conditionalRenderingFields: kindPaths,
    childrenFlow: [
      Fields.MaxTenants,
      Fields.TenantGender,
      Fields.OwnerStays,
      Fields.CookingType,
      Fields.PetFriendly,
      Fields.VisitorsAllowed,
      Fields.WifiIncluded,
      Fields.UtilitiesIncluded
    ]
  },
  Fields.DiversityFriendly,
  Fields.Furnishing,
  Fields.FurnishingFeatures,
  Fields.RoomFurnishing,
  Fields.RoomFeatures,
  Fields.UnitFeatures,
  Fields.Condition,
  Fields.PropertyUses,
  {
    id: 'building',
    label: 'Building',
    conditionalRenderingFunction: 'buildingDetailsConditionalMapper',
    conditionalRenderingFields: kindPaths,
    childrenFlow: [
      Fields.Ramp,
      Fields.HighCeiling,
      Fields.CeilingHeight,
      Fields.FloorLoadingCategory,
      Fields.FloorLoading
    ]
  },
  Fields.CentralAircon,
  {
    id: 'electricity',
    label: 'Electricity',
    conditionalRenderingFunction: 'electricityConditionalMapper',
    conditionalRenderingFields: kindPaths,
    childrenFlow: [Fields.ElectricityPhase, Fields.ElectricitySupply]
  },
  {
    id: 'parking',
    label: 'Parking',
    conditionalRenderingFunction: 'parkingConditionalMapper',
    conditionalRenderingFields: kindPaths,
    childrenFlow: [Fields.ParkingSpaces, Fields.ParkingFees]
  },
  {
    id: 'lifts',
    label: 'Lifts',
    conditionalRenderingFunction: 'liftConditionalMapper',
    conditionalRenderingFields: kindPaths,
    childrenFlow: [Fields.CargoLifts, Fields.PassengerLifts, Fields.LiftCapacity]
  }
]

type Member<T extends string> = T extends `listing.data.propertyUnit.${infer Name}` ? Name : never
type UnitMember = Member<FieldConfig['field']>

const stepper = (
  field: FieldConfig['field'],
  label: string,
  id: string,
  min: number,
  required = true,
  zero?: string
): FieldConfig => ({
  field,
  component: Component.Stepper,
  label,
  dataAutomationId: id,
  validations: { required, type: 'integer', min, max: 10 },
  children: [{ code: '', description: '', props: { min, max: 10, zero } }]
})

const yesOrNoField = (member: UnitMember, label: string, id: string, required = false): FieldConfig => ({
  field: `listing.data.propertyUnit.${member}`,
  component: Component.RadioGroup,
  label,
  dataAutomationId: id,
  validations: { required, type: 'boolean' },
  children: yesOrNo
})

const numberField = (member: UnitMember, label: string, id: string, more?: Partial<FieldConfig>): FieldConfig => ({
  field: `listing.data.propertyUnit.${member}`,
  component: Component.Input,
  label,
  dataAutomationId: id,
  validations: { type: 'number' },
  ...more
})

const dropdown = (
  member: UnitMember,
  [label, placeholder]: [string, string],
  id: string,
  mapper: NonNullable<FieldConfig['referenceDataMapperFunction']>,
  more?: Partial<FieldConfig>
): FieldConfig => ({
  field: `listing.data.propertyUnit.${member}`,
  component: Component.Dropdown,
  label,
  placeholder,
  dataAutomationId: id,
  validations: { required: true, type: 'string' },
  referenceDataMapperFunction: mapper,
  referenceDataMapperFields: referencePaths,
  ...more
})

const optional: Partial<FieldConfig> = { validations: { type: 'string' } }

export const unitDetailsConfig: FieldsConfig = {
  [Fields.Bedrooms]: stepper('listing.data.sizes.bedrooms.value', 'Bedrooms', 'bedrooms', 0, true, 'Studio'),
  [Fields.Bathrooms]: stepper('listing.data.sizes.bathrooms.value', 'Bathrooms', 'bathrooms', 0),
  [Fields.RoomType]: dropdown('roomType', ['Room type', 'Choose a room type'], 'room-type', 'roomTypeReferenceMapper', {
    conditionalRenderingFunction: 'roomTypeConditionalMapper',
    conditionalRenderingFields: kindPaths
  }),
  [Fields.HdbType]: dropdown('hdbTypeCode', ['HDB type', 'Choose a flat type'], 'hdb-type', 'hdbTypeReferenceMapper', {
    conditionalRenderingFunction: 'hdbTypeConditionalMapper',
    conditionalRenderingFields: kindPaths
  }),

  [Fields.FloorArea]: {
    field: 'listing.data.sizes.floorArea.0',
    component: Component.InputWithValueAndUnit,
    label: 'Floor area',
    dataAutomationId: 'floor-area',
    validations: { required: true, type: 'number', min: 50 },
    conditionalRenderingFunction: 'floorAreaConditionalMapper',
    conditionalRenderingFields: kindPaths
  },
  [Fields.RoomSize]: {
    field: 'listing.data.sizes.floorArea.0',
    component: Component.InputWithValueAndUnit,
    label: 'Room size',
    dataAutomationId: 'room-size',
    validations: { required: true, type: 'number', min: 1 },
    conditionalRenderingFunction: 'roomSizeConditionalMapper',
    conditionalRenderingFields: kindPaths
  },
  [Fields.LandArea]: {
    field: 'listing.data.sizes.landArea.0',
    component: Component.InputWithValueAndUnit,
    label: 'Land area',
    dataAutomationId: 'land-area',
    validations: { type: 'number' },
    conditionalRenderingFunction: 'landAreaConditionalMapper',
    conditionalRenderingFields: kindPaths
  },
  [Fields.PlotArea]: {
    field: 'listing.data.sizes.landArea.0',
    component: Component.InputWithValueAndUnit,
    label: 'Land area',
    dataAutomationId: 'plot-area',
    validations: { required: true, type: 'number', min: 1 },
    conditionalRenderingFunction: 'plotAreaConditionalMapper',
    conditionalRenderingFields: kindPaths
  },
  [Fields.FloorLevel]: dropdown(
    'floorLevelCode',
    ['Floor level', 'Choose a floor level'],
    'floor-level',
    'floorLevelReferenceMapper',
    optional
  ),
  [Fields.UnitNumber]: {
    field: 'listing.data.location.unit',
    component: Component.UnitNumberInput,
    label: 'Unit number',
    dataAutomationId: 'unit-number',
    validations: { type: 'string' }
  },

  [Fields.SellerResidency]: dropdown(
    'sellerResidency',
    ['Seller’s residency', 'Choose a residency'],
    'seller-residency',
    'sellerResidencyReferenceMapper'
  ),
  [Fields.QuotaSpr]: {
    ...yesOrNoField('quotaSpr', 'Does the SPR quota restrict who can buy?', 'quota-spr', true),
    conditionalRenderingFunction: 'quotaSprConditionalMapper',
    conditionalRenderingFields: [...kindPaths, 'listing.data.propertyUnit.sellerResidency']
  },
  [Fields.QuotaEthnic]: yesOrNoField(
    'quotaEthnic',
    'Does the ethnic quota restrict who can buy?',
    'quota-ethnic',
    true
  ),

  [Fields.MaxTenants]: stepper('listing.data.propertyUnit.maxTenants', 'Maximum tenants', 'max-tenants', 1),
  [Fields.TenantGender]: dropdown(
    'tenantGender',
    ['Tenants’ gender', 'Choose who may live there'],
    'tenant-gender',
    'tenantGenderReferenceMapper'
  ),
  [Fields.OwnerStays]: yesOrNoField('ownerStays', 'Does the owner live there?', 'owner-stays'),
  [Fields.CookingType]: dropdown(
    'cookingType',
    ['Cooking', 'Choose a cooking rule'],
    'cooking-type',
    'cookingTypeReferenceMapper',
    optional
  ),
  [Fields.PetFriendly]: yesOrNoField('petFriendly', 'Are pets allowed?', 'pet-friendly'),
  [Fields.VisitorsAllowed]: yesOrNoField('visitorsAllowed', 'Are visitors allowed?', 'visitors-allowed'),
  [Fields.WifiIncluded]: yesOrNoField('wifiIncluded', 'Is Wi-Fi included?', 'wifi-included'),
  [Fields.UtilitiesIncluded]: yesOrNoField('utilitiesIncluded', 'Are utilities included?', 'utilities-included'),
  [Fields.DiversityFriendly]: {
    field: 'listing.data.propertyUnit.diversityFriendly',
    component: Component.CheckboxCard,
    label: 'All races are welcome',
    placeholder: 'Tenants see that the owner welcomes people of every race.',
    dataAutomationId: 'diversity-friendly',
    validations: { type: 'boolean' },
    conditionalRenderingFunction: 'diversityFriendlyConditionalMapper',
    conditionalRenderingFields: [...kindPaths, 'globals.features']
  },

  [Fields.Furnishing]: {
    field: 'listing.data.propertyUnit.furnishingCode',
    component: Component.SelectionCard,
    label: 'Furnishing',
    dataAutomationId: 'furnishing',
    validations: { required: true, type: 'string' },
    referenceDataMapperFunction: 'furnishingReferenceDataMapper',
    referenceDataMapperFields: categoryPaths,
    conditionalRenderingFunction: 'residentialFurnishingCodeConditionalMapper',
    conditionalRenderingFields: [...kindPaths, 'listing.data.propertyUnit.furnishingCode']
  },
  [Fields.FurnishingFeatures]: {
    field: 'listing.data.propertyUnit.features',
    component: Component.FunishingFeatures,
    label: 'Furnishing',
    placeholder: 'Search for furniture',
    dataAutomationId: FeatureSource.FurnishingFeatures,
    validations: { type: 'array' },
    referenceDataMapperFunction: 'furnishingOptionsReferenceDataMapper',
    referenceDataMapperFields: [...categoryPaths, 'listing.data.propertyUnit.furnishingCode'],
    conditionalRenderingFunction: 'furnishingConditionalMapper',
    conditionalRenderingFields: [...kindPaths, 'listing.data.propertyUnit.furnishingCode']
  },
  [Fields.RoomFurnishing]: {
    field: 'listing.data.propertyUnit.furnishingCode',
    component: Component.SelectionCard,
    label: 'Room furnishing',
    dataAutomationId: 'room-furnishing',
    validations: { required: true, type: 'string' },
    referenceDataMapperFunction: 'furnishingReferenceDataMapper',
    referenceDataMapperFields: categoryPaths,
    conditionalRenderingFunction: 'residentialRoomFurnishingCodeConditionalMapper',
    conditionalRenderingFields: [...kindPaths, 'listing.data.propertyUnit.furnishingCode']
  },
  [Fields.RoomFeatures]: {
    field: 'listing.data.propertyUnit.features',
    component: Component.FunishingFeatures,
    label: 'Room furnishing',
    placeholder: 'Search for furniture',
    dataAutomationId: FeatureSource.RoomRentalFeatures,
    validations: { type: 'array' },
    referenceDataMapperFunction: 'roomRentalFeaturesReferenceDataMapper',
    referenceDataMapperFields: categoryPaths,
    conditionalRenderingFunction: 'roomFurnishingConditionalMapper',
    conditionalRenderingFields: [...kindPaths, 'listing.data.propertyUnit.furnishingCode']
  },
  [Fields.UnitFeatures]: {
    field: 'listing.data.propertyUnit.features',
    component: Component.UnitFeatures,
    label: 'Unit features',
    placeholder: 'Search for features',
    dataAutomationId: FeatureSource.UnitFeatures,
    validations: { type: 'array' },
    referenceDataMapperFunction: 'unitFeaturesReferenceDataMapper',
    referenceDataMapperFields: categoryPaths,
    conditionalRenderingFunction: 'unitFeaturesConditionalMapper',
    conditionalRenderingFields: kindPaths
  },

  [Fields.Condition]: {
    field: 'listing.data.propertyUnit.furnishingCode',
    component: Component.SelectionCard,
    label: 'Condition',
    dataAutomationId: 'condition',
    validations: { required: true, type: 'string' },
    referenceDataMapperFunction: 'furnishingReferenceDataMapper',
    referenceDataMapperFields: categoryPaths,
    conditionalRenderingFunction: 'unitConditionConditionalMapper',
    conditionalRenderingFields: kindPaths
  },
  [Fields.PropertyUses]: {
    field: 'listing.data.propertyUnit.propertyUses',
    component: Component.MultiSelect,
    label: 'What can it be used for?',
    dataAutomationId: 'property-uses',
    validations: { required: true, type: 'array' },
    referenceDataMapperFunction: 'propertyUseReferenceMapper',
    referenceDataMapperFields: ['referenceData', 'listing.data.property.typeCode'],
    conditionalRenderingFunction: 'propertyUseConditionalMapper',
    conditionalRenderingFields: kindPaths
  },
  [Fields.Ramp]: yesOrNoField('ramp', 'Does it have a ramp?', 'ramp', true),
  [Fields.HighCeiling]: yesOrNoField('isHighCeiling', 'Does it have a high ceiling?', 'high-ceiling', true),
  [Fields.CeilingHeight]: numberField('ceilingHeight', 'Ceiling height in metres', 'ceiling-height', {
    validations: { type: 'number', max: 99 },
    conditionalRenderingFunction: 'ceilingHeightConditionalMapper',
    conditionalRenderingFields: ['listing.data.propertyUnit.isHighCeiling']
  }),
  [Fields.FloorLoadingCategory]: dropdown(
    'floorLoadingCategory',
    ['Floor loading', 'Choose a range'],
    'floor-loading-category',
    'floorLoadingCategoryReferenceMapper'
  ),
  [Fields.FloorLoading]: numberField('floorLoading', 'Floor loading in kN/m²', 'floor-loading'),
  [Fields.CentralAircon]: {
    ...yesOrNoField('centralAircon', 'Is the air-conditioning central?', 'central-aircon'),
    conditionalRenderingFunction: 'airConditioningConditionalMapper',
    conditionalRenderingFields: ['listing.data.isCommercial', 'listing.data.propertyUnit.features']
  },
  [Fields.ElectricityPhase]: dropdown(
    'electricityPhase',
    ['Phases', 'Choose the phases'],
    'electricity-phase',
    'electricityPhaseReferenceMapper',
    optional
  ),
  [Fields.ElectricitySupply]: numberField('electricitySupply', 'Supply in amperes', 'electricity-supply'),
  [Fields.ParkingSpaces]: numberField('parkingSpaces', 'Parking spaces', 'parking-spaces', {
    validations: { type: 'integer' }
  }),
  [Fields.ParkingFees]: numberField('parkingFees', 'Parking fee', 'parking-fees', {
    placeholder: 'e.g. $120 a month',
    validations: { type: 'string', max: 100 }
  }),
  [Fields.CargoLifts]: numberField('liftCargo', 'Cargo lifts', 'cargo-lifts', { validations: { type: 'integer' } }),
  [Fields.PassengerLifts]: numberField('liftPassenger', 'Passenger lifts', 'passenger-lifts', {
    validations: { type: 'integer' }
  }),
  [Fields.LiftCapacity]: numberField('liftCapacity', 'Lift capacity in kilograms', 'lift-capacity')
}
