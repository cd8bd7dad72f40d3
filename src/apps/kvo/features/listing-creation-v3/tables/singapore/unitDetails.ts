import { FeatureSource } from '../../../../base/constants/listingCodes'
import type { FieldConfig, FieldsConfig, FlowWithLabel } from '../FieldConfig'
import { ComponentsMapEnum as Component, type FieldKey, Fields } from '../names'
import { category, kind, lists } from './watched'
import { yesOrNo } from './yesOrNo'

export const unitDetailsFlow: readonly (FieldKey | FlowWithLabel)[] = [
  {
    id: 'rooms',
    hideDivider: true,
    conditionalRenderingFunction: 'residentialRoomsConditionalMapper',
    conditionalRenderingFields: kind,
    childrenFlow: [Fields.Bedrooms, Fields.Bathrooms]
  },
  {
    id: 'room',
    hideDivider: true,
    conditionalRenderingFunction: 'residentialRoomTypeConditionalMapper',
    conditionalRenderingFields: kind,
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
    conditionalRenderingFields: kind,
    childrenFlow: [Fields.FloorLevel, Fields.UnitNumber]
  },
  {
    id: 'seller',
    label: 'Seller',
    conditionalRenderingFunction: 'sellerConditionalMapper',
    conditionalRenderingFields: kind,
    childrenFlow: [Fields.SellerResidency, Fields.QuotaSpr, Fields.QuotaEthnic]
  },
  {
    id: 'tenancy-rules',
    label: 'Rules for tenants',
    conditionalRenderingFunction: 'tenancyRulesConditionalMapper',
    conditionalRenderingFields: kind,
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
    conditionalRenderingFields: kind,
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
    conditionalRenderingFields: kind,
    childrenFlow: [Fields.ElectricityPhase, Fields.ElectricitySupply]
  },
  {
    id: 'parking',
    label: 'Parking',
    conditionalRenderingFunction: 'parkingConditionalMapper',
    conditionalRenderingFields: kind,
    childrenFlow: [Fields.ParkingSpaces, Fields.ParkingFees]
  },
  {
    id: 'lifts',
    label: 'Lifts',
    conditionalRenderingFunction: 'liftConditionalMapper',
    conditionalRenderingFields: kind,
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

const question = (member: UnitMember, label: string, id: string, required = false): FieldConfig => ({
  field: `listing.data.propertyUnit.${member}`,
  component: Component.RadioGroup,
  label,
  dataAutomationId: id,
  validations: { required, type: 'boolean' },
  children: yesOrNo
})

const number = (member: UnitMember, label: string, id: string, more?: Partial<FieldConfig>): FieldConfig => ({
  field: `listing.data.propertyUnit.${member}`,
  component: Component.Input,
  label,
  dataAutomationId: id,
  validations: { type: 'number' },
  ...more
})

const choice = (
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
  referenceDataMapperFields: lists,
  ...more
})

const optional: Partial<FieldConfig> = { validations: { type: 'string' } }

export const unitDetailsConfig: FieldsConfig = {
  [Fields.Bedrooms]: stepper('listing.data.sizes.bedrooms.value', 'Bedrooms', 'bedrooms', 0, true, 'Studio'),
  [Fields.Bathrooms]: stepper('listing.data.sizes.bathrooms.value', 'Bathrooms', 'bathrooms', 0),
  [Fields.RoomType]: choice('roomType', ['Room type', 'Choose a room type'], 'room-type', 'roomTypeReferenceMapper', {
    conditionalRenderingFunction: 'roomTypeConditionalMapper',
    conditionalRenderingFields: kind
  }),
  [Fields.HdbType]: choice('hdbTypeCode', ['HDB type', 'Choose a flat type'], 'hdb-type', 'hdbTypeReferenceMapper', {
    conditionalRenderingFunction: 'hdbTypeConditionalMapper',
    conditionalRenderingFields: kind
  }),

  [Fields.FloorArea]: {
    field: 'listing.data.sizes.floorArea.0',
    component: Component.InputWithValueAndUnit,
    label: 'Floor area',
    dataAutomationId: 'floor-area',
    validations: { required: true, type: 'number', min: 50 },
    conditionalRenderingFunction: 'floorAreaConditionalMapper',
    conditionalRenderingFields: kind
  },
  [Fields.RoomSize]: {
    field: 'listing.data.sizes.floorArea.0',
    component: Component.InputWithValueAndUnit,
    label: 'Room size',
    dataAutomationId: 'room-size',
    validations: { required: true, type: 'number', min: 1 },
    conditionalRenderingFunction: 'roomSizeConditionalMapper',
    conditionalRenderingFields: kind
  },
  [Fields.LandArea]: {
    field: 'listing.data.sizes.landArea.0',
    component: Component.InputWithValueAndUnit,
    label: 'Land area',
    dataAutomationId: 'land-area',
    validations: { type: 'number' },
    conditionalRenderingFunction: 'landAreaConditionalMapper',
    conditionalRenderingFields: kind
  },
  [Fields.PlotArea]: {
    field: 'listing.data.sizes.landArea.0',
    component: Component.InputWithValueAndUnit,
    label: 'Land area',
    dataAutomationId: 'plot-area',
    validations: { required: true, type: 'number', min: 1 },
    conditionalRenderingFunction: 'plotAreaConditionalMapper',
    conditionalRenderingFields: kind
  },
  [Fields.FloorLevel]: choice(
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

  [Fields.SellerResidency]: choice(
    'sellerResidency',
    ['Seller’s residency', 'Choose a residency'],
    'seller-residency',
    'sellerResidencyReferenceMapper'
  ),
  [Fields.QuotaSpr]: {
    ...question('quotaSpr', 'Does the SPR quota restrict who can buy?', 'quota-spr', true),
    conditionalRenderingFunction: 'quotaSprConditionalMapper',
    conditionalRenderingFields: [...kind, 'listing.data.propertyUnit.sellerResidency']
  },
  [Fields.QuotaEthnic]: question('quotaEthnic', 'Does the ethnic quota restrict who can buy?', 'quota-ethnic', true),

  [Fields.MaxTenants]: stepper('listing.data.propertyUnit.maxTenants', 'Maximum tenants', 'max-tenants', 1),
  [Fields.TenantGender]: choice(
    'tenantGender',
    ['Tenants’ gender', 'Choose who may live there'],
    'tenant-gender',
    'tenantGenderReferenceMapper'
  ),
  [Fields.OwnerStays]: question('ownerStays', 'Does the owner live there?', 'owner-stays'),
  [Fields.CookingType]: choice(
    'cookingType',
    ['Cooking', 'Choose a cooking rule'],
    'cooking-type',
    'cookingTypeReferenceMapper',
    optional
  ),
  [Fields.PetFriendly]: question('petFriendly', 'Are pets allowed?', 'pet-friendly'),
  [Fields.VisitorsAllowed]: question('visitorsAllowed', 'Are visitors allowed?', 'visitors-allowed'),
  [Fields.WifiIncluded]: question('wifiIncluded', 'Is Wi-Fi included?', 'wifi-included'),
  [Fields.UtilitiesIncluded]: question('utilitiesIncluded', 'Are utilities included?', 'utilities-included'),
  [Fields.DiversityFriendly]: {
    field: 'listing.data.propertyUnit.diversityFriendly',
    component: Component.CheckboxCard,
    label: 'All races are welcome',
    placeholder: 'Tenants see that the owner welcomes people of every race.',
    dataAutomationId: 'diversity-friendly',
    validations: { type: 'boolean' },
    conditionalRenderingFunction: 'diversityFriendlyConditionalMapper',
    conditionalRenderingFields: [...kind, 'globals.features']
  },

  [Fields.Furnishing]: {
    field: 'listing.data.propertyUnit.furnishingCode',
    component: Component.SelectionCard,
    label: 'Furnishing',
    dataAutomationId: 'furnishing',
    validations: { required: true, type: 'string' },
    referenceDataMapperFunction: 'furnishingReferenceDataMapper',
    referenceDataMapperFields: category,
    conditionalRenderingFunction: 'residentialFurnishingCodeConditionalMapper',
    conditionalRenderingFields: [...kind, 'listing.data.propertyUnit.furnishingCode']
  },
  [Fields.FurnishingFeatures]: {
    field: 'listing.data.propertyUnit.features',
    component: Component.FunishingFeatures,
    label: 'Furnishing',
    placeholder: 'Search for furniture',
    dataAutomationId: FeatureSource.FurnishingFeatures,
    validations: { type: 'array' },
    referenceDataMapperFunction: 'furnishingOptionsReferenceDataMapper',
    referenceDataMapperFields: [...category, 'listing.data.propertyUnit.furnishingCode'],
    conditionalRenderingFunction: 'furnishingConditionalMapper',
    conditionalRenderingFields: [...kind, 'listing.data.propertyUnit.furnishingCode']
  },
  [Fields.RoomFurnishing]: {
    field: 'listing.data.propertyUnit.furnishingCode',
    component: Component.SelectionCard,
    label: 'Room furnishing',
    dataAutomationId: 'room-furnishing',
    validations: { required: true, type: 'string' },
    referenceDataMapperFunction: 'furnishingReferenceDataMapper',
    referenceDataMapperFields: category,
    conditionalRenderingFunction: 'residentialRoomFurnishingCodeConditionalMapper',
    conditionalRenderingFields: [...kind, 'listing.data.propertyUnit.furnishingCode']
  },
  [Fields.RoomFeatures]: {
    field: 'listing.data.propertyUnit.features',
    component: Component.FunishingFeatures,
    label: 'Room furnishing',
    placeholder: 'Search for furniture',
    dataAutomationId: FeatureSource.RoomRentalFeatures,
    validations: { type: 'array' },
    referenceDataMapperFunction: 'roomRentalFeaturesReferenceDataMapper',
    referenceDataMapperFields: category,
    conditionalRenderingFunction: 'roomFurnishingConditionalMapper',
    conditionalRenderingFields: [...kind, 'listing.data.propertyUnit.furnishingCode']
  },
  [Fields.UnitFeatures]: {
    field: 'listing.data.propertyUnit.features',
    component: Component.UnitFeatures,
    label: 'Unit features',
    placeholder: 'Search for features',
    dataAutomationId: FeatureSource.UnitFeatures,
    validations: { type: 'array' },
    referenceDataMapperFunction: 'unitFeaturesReferenceDataMapper',
    referenceDataMapperFields: category,
    conditionalRenderingFunction: 'unitFeaturesConditionalMapper',
    conditionalRenderingFields: kind
  },

  [Fields.Condition]: {
    field: 'listing.data.propertyUnit.furnishingCode',
    component: Component.SelectionCard,
    label: 'Condition',
    dataAutomationId: 'condition',
    validations: { required: true, type: 'string' },
    referenceDataMapperFunction: 'furnishingReferenceDataMapper',
    referenceDataMapperFields: category,
    conditionalRenderingFunction: 'unitConditionConditionalMapper',
    conditionalRenderingFields: kind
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
    conditionalRenderingFields: kind
  },
  [Fields.Ramp]: question('ramp', 'Does it have a ramp?', 'ramp', true),
  [Fields.HighCeiling]: question('isHighCeiling', 'Does it have a high ceiling?', 'high-ceiling', true),
  [Fields.CeilingHeight]: number('ceilingHeight', 'Ceiling height in metres', 'ceiling-height', {
    validations: { type: 'number', max: 99 },
    conditionalRenderingFunction: 'ceilingHeightConditionalMapper',
    conditionalRenderingFields: ['listing.data.propertyUnit.isHighCeiling']
  }),
  [Fields.FloorLoadingCategory]: choice(
    'floorLoadingCategory',
    ['Floor loading', 'Choose a range'],
    'floor-loading-category',
    'floorLoadingCategoryReferenceMapper'
  ),
  [Fields.FloorLoading]: number('floorLoading', 'Floor loading in kN/m²', 'floor-loading'),
  [Fields.CentralAircon]: {
    ...question('centralAircon', 'Is the air-conditioning central?', 'central-aircon'),
    conditionalRenderingFunction: 'airConditioningConditionalMapper',
    conditionalRenderingFields: ['listing.data.isCommercial', 'listing.data.propertyUnit.features']
  },
  [Fields.ElectricityPhase]: choice(
    'electricityPhase',
    ['Phases', 'Choose the phases'],
    'electricity-phase',
    'electricityPhaseReferenceMapper',
    optional
  ),
  [Fields.ElectricitySupply]: number('electricitySupply', 'Supply in amperes', 'electricity-supply'),
  [Fields.ParkingSpaces]: number('parkingSpaces', 'Parking spaces', 'parking-spaces', {
    validations: { type: 'integer' }
  }),
  [Fields.ParkingFees]: number('parkingFees', 'Parking fee', 'parking-fees', {
    placeholder: 'e.g. $120 a month',
    validations: { type: 'string', max: 100 }
  }),
  [Fields.CargoLifts]: number('liftCargo', 'Cargo lifts', 'cargo-lifts', { validations: { type: 'integer' } }),
  [Fields.PassengerLifts]: number('liftPassenger', 'Passenger lifts', 'passenger-lifts', {
    validations: { type: 'integer' }
  }),
  [Fields.LiftCapacity]: number('liftCapacity', 'Lift capacity in kilograms', 'lift-capacity')
}
