// Names used in the rule sets.

/** Tags of the fields that need special treatment in the editor's code. */
export const FieldTags = {
  District: 'district',
  HdbState: 'hdbEstate',
  PropertyName: 'propertyName',
  StreetName: 'streetName',
  Top: 'top',
  ExistingPostalCode: 'existingPostalCode',
  Photos: 'photos',
  Videos: 'videos'
} as const
export type FieldTags = (typeof FieldTags)[keyof typeof FieldTags]

/** Effects that a rule can have on a field. */
export const FieldType = {
  Reset: 'reset',
  Hidden: 'hidden',
  Editable: 'editable',
  ResetError: 'resetError',
  Message: 'message',
  /** Runs the checks that are named in the action's `value`. */
  Validation: 'validation'
} as const
export type FieldType = (typeof FieldType)[keyof typeof FieldType]

export const TypeOfAttributes = {
  /** True if the field applies to the listing in this market. The attribute's value is a field name in `fieldRules`. */
  FieldShown: 'fieldShown',
  /** True if the property belongs to the group in the attribute's value, such as "C" (commercial). */
  OfGroup: 'ofGroup',
  UnitNumberField: 'unitNumberField',
  PriceField: 'priceField',
  NotEqualsAndNoData: 'notEqualsAndNoData',
  HasFloorsValue: 'hasFloorsValue',
  Integer: 'integer',
  Empty: 'empty',
  DateBeforeReadyMove: 'dateBeforeReadyMove',
  MaintenanceFee: 'maintenanceFee',
  FloorSizeField: 'floorSizeField',
  OnlyInteger: 'onlyInteger',
  IsValidPostalCode: 'isValidPostalCode',
  ShowHighCeiling: 'showHighCeiling',
  /** Takes the options from the addresses of the listing's project. */
  ListingLocations: 'listingLocations',
  Disabled: 'disabled',
  StepMin: 'stepMin',
  StepMax: 'stepMax',
  Separator: 'separator',
  ShowRequired: 'showRequired',
  Counter: 'counter',
  AutofocusExceptionPropertyId: 'autofocusExceptionPropertyId'
} as const
export type TypeOfAttributes = (typeof TypeOfAttributes)[keyof typeof TypeOfAttributes]

/** Where a field’s options come from. */
export const ReferenceDataCodeType = {
  Blank: 'blank',
  DependentOnParent: 'dependentOnParent',
  Field: 'field',
  /** The same options as `Field`, plus the listing's current value, because other listing editors have more options. */
  FieldOrStored: 'fieldOrStored',
  GeoDistricts: 'geoDistricts',
  CommercialListingType: 'commercialListingType',
  GeoRegions: 'geoRegions',
  GeoAreas: 'geoAreas',
  LimitedFloors: 'limitedFloors',
  LiveTour: 'liveTour',
  BumiLot: 'bumiLot',
  LocationTenure: 'locationTenure',
  TitleTypeOptional: 'titleTypeOptional',
  Ramp: 'ramp',
  HighCeiling: 'highCeiling'
} as const
export type ReferenceDataCodeType = (typeof ReferenceDataCodeType)[keyof typeof ReferenceDataCodeType]

export const ValidationCompareType = { Is: 'is', Should: 'should' } as const
export type ValidationCompareType = (typeof ValidationCompareType)[keyof typeof ValidationCompareType]

/** `nativeID` of the input accessory view with the hint for the location search (iOS). */
export const LOCATION_FIELD_NATIVE_ID = 'edit-listing-location'

/** Fields that `useFocusNextField` ignores when it looks for the current field. */
export const EXCLUDED_FROM_FOCUS_NEXT: readonly string[] = ['location']

/** Codes of flats and public housing. Their listings show the exact location, unlike houses and commercial property. */
export const EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP: readonly string[] = ['N', 'H']
