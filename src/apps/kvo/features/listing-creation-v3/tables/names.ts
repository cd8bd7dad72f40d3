// Names of fields, components and functions for use in the field configs. The compiler rejects unknown names.

/** The fields of the flow. Some edit the same value, but for different kinds of listings. */
export const Fields = {
  IsCommercial: 'IsCommercial',
  ListingType: 'ListingType',
  RentalTypeResidential: 'RentalTypeResidential',
  RentalTypeCommercial: 'RentalTypeCommercial',
  AvailableDate: 'AvailableDate',
  LeaseTerm: 'LeaseTerm',
  Tenancy: 'Tenancy',
  TenantedUntil: 'TenantedUntil',
  CorporateCeaNumber: 'CorporateCeaNumber',
  CorporateAgentName: 'CorporateAgentName',
  CorporateAgentEmail: 'CorporateAgentEmail',

  LocationSearch: 'LocationSearch',
  PostalCodeChoice: 'PostalCodeChoice',
  PostalCodeFixed: 'PostalCodeFixed',
  PostalCodeTyped: 'PostalCodeTyped',
  PropertyType: 'PropertyType',
  PropertySubType: 'PropertySubType',
  Street: 'Street',
  District: 'District',
  HdbEstate: 'HdbEstate',
  Tenure: 'Tenure',
  TenureTyped: 'TenureTyped',
  CompletionYear: 'CompletionYear',
  MaskLocation: 'MaskLocation',

  Bedrooms: 'Bedrooms',
  Bathrooms: 'Bathrooms',
  RoomType: 'RoomType',
  HdbType: 'HdbType',
  FloorArea: 'FloorArea',
  RoomSize: 'RoomSize',
  LandArea: 'LandArea',
  PlotArea: 'PlotArea',
  FloorLevel: 'FloorLevel',
  UnitNumber: 'UnitNumber',
  SellerResidency: 'SellerResidency',
  QuotaSpr: 'QuotaSpr',
  QuotaEthnic: 'QuotaEthnic',
  MaxTenants: 'MaxTenants',
  TenantGender: 'TenantGender',
  OwnerStays: 'OwnerStays',
  CookingType: 'CookingType',
  PetFriendly: 'PetFriendly',
  VisitorsAllowed: 'VisitorsAllowed',
  WifiIncluded: 'WifiIncluded',
  UtilitiesIncluded: 'UtilitiesIncluded',
  DiversityFriendly: 'DiversityFriendly',
  Furnishing: 'Furnishing',
  FurnishingFeatures: 'FurnishingFeatures',
  RoomFurnishing: 'RoomFurnishing',
  RoomFeatures: 'RoomFeatures',
  UnitFeatures: 'UnitFeatures',
  Condition: 'Condition',
  PropertyUses: 'PropertyUses',
  Ramp: 'Ramp',
  HighCeiling: 'HighCeiling',
  CeilingHeight: 'CeilingHeight',
  FloorLoadingCategory: 'FloorLoadingCategory',
  FloorLoading: 'FloorLoading',
  CentralAircon: 'CentralAircon',
  ElectricityPhase: 'ElectricityPhase',
  ElectricitySupply: 'ElectricitySupply',
  ParkingSpaces: 'ParkingSpaces',
  ParkingFees: 'ParkingFees',
  CargoLifts: 'CargoLifts',
  PassengerLifts: 'PassengerLifts',
  LiftCapacity: 'LiftCapacity',

  PriceType: 'PriceType',
  Price: 'Price',
  MonthlyRent: 'MonthlyRent',
  MaintenanceFee: 'MaintenanceFee',
  PriceUnitNumber: 'PriceUnitNumber',

  DescriptionHeadline: 'DescriptionHeadline',
  DescriptionContent: 'DescriptionContent'
} as const
export type FieldKey = (typeof Fields)[keyof typeof Fields]

/** The components that render fields. */
export const ComponentsMapEnum = {
  Input: 'Input',
  InputWithValueAndUnit: 'InputWithValueAndUnit',
  PriceInput: 'PriceInput',
  PostalCodeInput: 'PostalCodeInput',
  UnitNumberInput: 'UnitNumberInput',
  CorporateCeaInput: 'CorporateCeaInput',
  CorporateCeaEmail: 'CorporateCeaEmail',
  CorporateCEANameInput: 'CorporateCEANameInput',
  StaticText: 'StaticText',
  Switch: 'Switch',
  Stepper: 'Stepper',
  /** Cards for selecting one of a few options. */
  SelectionCard: 'SelectionCard',
  /** Radio buttons for a few short options, such as yes and no. */
  RadioGroup: 'RadioGroup',
  /** Bottom sheet for selecting one option from a long list. */
  Dropdown: 'Dropdown',
  /** Chips for selecting several options. The value is a list of options. */
  MultiSelect: 'MultiSelect',
  /** A checkbox with an explanation. */
  CheckboxCard: 'CheckboxCard',
  DatePickerSelectionCard: 'DatePickerSelectionCard',
  FunishingFeatures: 'FunishingFeatures',
  UnitFeatures: 'UnitFeatures',
  LocationSearch: 'LocationSearch',
  DescriptionHeadingTextarea: 'DescriptionHeadingTextarea',
  DescriptionContentTextarea: 'DescriptionContentTextarea'
} as const
export type ComponentName = (typeof ComponentsMapEnum)[keyof typeof ComponentsMapEnum]

/** Names of the functions that decide whether fields are shown, and clear hidden ones. */
export type ConditionName =
  | 'isCommercialConditionalMapper'
  | 'rentalTypeResidentialConditionalMapper'
  | 'rentalTypeCommercialConditionalMapper'
  | 'districtConditionalMapper'
  | 'hdbEstateCodeConditionalMapper'
  | 'floorDetailsConditionalMapper'
  | 'residentialRoomsConditionalMapper'
  | 'propertyUseConditionalMapper'
  | 'buildingDetailsConditionalMapper'
  | 'electricityConditionalMapper'
  | 'parkingConditionalMapper'
  | 'liftConditionalMapper'
  | 'airConditioningConditionalMapper'
  | 'unitFeaturesConditionalMapper'
  | 'roomTypeConditionalMapper'
  | 'residentialRoomTypeConditionalMapper'
  | 'tenancyRulesConditionalMapper'
  | 'priceUnitNumberConditionalMapper'
  | 'residentialFurnishingCodeConditionalMapper'
  | 'diversityFriendlyConditionalMapper'
  | 'residentialRoomFurnishingCodeConditionalMapper'
  | 'furnishingConditionalMapper'
  | 'roomFurnishingConditionalMapper'
  // Shows the available date and the lease term of rentals.
  | 'rentTermsConditionalMapper'
  // Shows the question whether a property for sale has tenants.
  | 'tenancyConditionalMapper'
  // Shows the end date of the tenancy if a property for sale has tenants.
  | 'tenantedUntilConditionalMapper'
  | 'corporateAccountConditionalMapper'
  // Shows fields once the building has been selected or entered by hand.
  | 'locationDetailsConditionalMapper'
  // Shows a field if the project has several addresses to choose from.
  | 'postalCodeChoiceConditionalMapper'
  // Shows a field if the project has at most one address.
  | 'postalCodeFixedConditionalMapper'
  | 'temporaryPropertyConditionalMapper'
  // Shows fields unless the building was entered by hand.
  | 'projectConditionalMapper'
  | 'completionYearConditionalMapper'
  | 'hdbTypeConditionalMapper'
  | 'floorAreaConditionalMapper'
  | 'roomSizeConditionalMapper'
  // Shows the optional land area of houses. Plots of land have a separate, required field.
  | 'landAreaConditionalMapper'
  | 'plotAreaConditionalMapper'
  // Shows a field for HDB flats (public housing) that are for sale.
  | 'sellerConditionalMapper'
  | 'quotaSprConditionalMapper'
  // Shows the field only for commercial property other than land.
  | 'unitConditionConditionalMapper'
  | 'ceilingHeightConditionalMapper'
  | 'priceConditionalMapper'
  | 'monthlyRentConditionalMapper'
  | 'maintenanceFeeConditionalMapper'

/** Names of the functions that select a field's options from the reference data. */
export type ReferenceMapperName =
  | 'leaseTermsReferenceMapper'
  | 'propertyTypeReferenceMapper'
  | 'propertySubTypeReferenceMapper'
  | 'unitFeaturesReferenceDataMapper'
  | 'furnishingReferenceDataMapper'
  | 'furnishingOptionsReferenceDataMapper'
  | 'postalCodeReferenceMapper'
  | 'districtReferenceMapper'
  | 'hdbEstateReferenceMapper'
  | 'tenureReferenceMapper'
  | 'roomTypeReferenceMapper'
  | 'hdbTypeReferenceMapper'
  | 'floorLevelReferenceMapper'
  | 'sellerResidencyReferenceMapper'
  | 'tenantGenderReferenceMapper'
  | 'cookingTypeReferenceMapper'
  | 'roomRentalFeaturesReferenceDataMapper'
  | 'propertyUseReferenceMapper'
  | 'floorLoadingCategoryReferenceMapper'
  | 'electricityPhaseReferenceMapper'
  | 'priceTypeReferenceMapper'

/** Names of the functions that add validation rules, such as the server's, to the rules in a field's config. */
export const ValidationMapperEnum = {
  CorporateCeaRegistrationValidationMapper: 'corporateCeaRegistrationValidationMapper',
  CorporateAgentEmailValidationMapper: 'corporateAgentEmailValidationMapper',
  DescriptionHeadingValidationMapper: 'descriptionHeadingValidationMapper',
  /** There is no function with this name, because the description needs no rules apart from those in its config. */
  DescriptionContentValidationMapper: 'descriptionContentValidationMapper',
  TemporaryPropertyPostalCodeValidationMapper: 'temporaryPropertyPostalCodeValidationMapper',
  PriceValidationMapper: 'priceValidationMapper'
} as const
export type ValidationMapperName = (typeof ValidationMapperEnum)[keyof typeof ValidationMapperEnum]

/** Names of the listeners that update other data when a field changes. */
export type OnChangeFunctionName =
  | 'addressChangeListener'
  | 'postalCodeChangeListener'
  | 'propertyTypeChangeListener'
  | 'maskLocationChangeListener'
  | 'ceaNumberChangeListener'
  | 'tenancyChangeListener'
