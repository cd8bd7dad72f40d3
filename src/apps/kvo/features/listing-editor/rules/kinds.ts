// Names used in the rule sets.

/** Tags that the editor's own code uses. */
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

/** What a rule does to a field. */
export const FieldType = {
  Reset: 'reset',
  Hidden: 'hidden',
  Editable: 'editable',
  ResetError: 'resetError',
  Message: 'message',
  /** Runs further checks. */
  Validation: 'validation'
} as const
export type FieldType = (typeof FieldType)[keyof typeof FieldType]

export const TypeOfAttributes = {
  /** Holds if the market has the field for such a listing. The value is a name in `fieldRules`. */
  FieldShown: 'fieldShown',
  /** Holds if the property is in the group that is the value, such as "C". */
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
  /** Like `Field`, with the listing's current value, because other editors have more options. */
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

/** Connects the location search with its hint above the keyboard on iOS. */
export const LOCATION_FIELD_NATIVE_ID = 'edit-listing-location'

/** Fields whose keyboard doesn't lead to the next field. The location search has its own way to continue. */
export const EXCLUDED_FROM_FOCUS_NEXT: readonly string[] = ['location']

/** Groups that are neither houses nor commercial property. Buyers see their exact location. */
export const EXCLUDING_LANDED_COMMERCIAL_PROPERTY_TYPE_GROUP: readonly string[] = ['N', 'H']
