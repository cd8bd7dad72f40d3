// What the tables of fields call things by. A name that is not here, the compiler refuses.

/** The fields of the flow. Some share a value: each is asked of other listings. */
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

/** What fields are drawn with. */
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
  /** Cards of which one is chosen. */
  SelectionCard: 'SelectionCard',
  /** A single choice in a row of buttons, as for yes and no. */
  RadioGroup: 'RadioGroup',
  /** A single choice from a long list, in a sheet. */
  Dropdown: 'Dropdown',
  /** Chips of which several may be chosen; the value is a list of options. */
  MultiSelect: 'MultiSelect',
  /** A card that is ticked or not, with an explanation. */
  CheckboxCard: 'CheckboxCard',
  DatePickerSelectionCard: 'DatePickerSelectionCard',
  FunishingFeatures: 'FunishingFeatures',
  UnitFeatures: 'UnitFeatures',
  LocationSearch: 'LocationSearch',
  DescriptionHeadingTextarea: 'DescriptionHeadingTextarea',
  DescriptionContentTextarea: 'DescriptionContentTextarea'
} as const
export type ComponentName = (typeof ComponentsMapEnum)[keyof typeof ComponentsMapEnum]

/** What says when fields show, and clears what they hide. */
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
  // For rent, with its date and terms
  | 'rentTermsConditionalMapper'
  // For sale
  | 'tenancyConditionalMapper'
  // Sold with a tenant
  | 'tenantedUntilConditionalMapper'
  | 'corporateAccountConditionalMapper'
  // The building is chosen, or typed in
  | 'locationDetailsConditionalMapper'
  // Its project has several addresses
  | 'postalCodeChoiceConditionalMapper'
  // Its project has one address at most
  | 'postalCodeFixedConditionalMapper'
  | 'temporaryPropertyConditionalMapper'
  // The building is not typed in
  | 'projectConditionalMapper'
  | 'completionYearConditionalMapper'
  | 'hdbTypeConditionalMapper'
  | 'floorAreaConditionalMapper'
  | 'roomSizeConditionalMapper'
  // Houses; plots have an area that is required
  | 'landAreaConditionalMapper'
  | 'plotAreaConditionalMapper'
  // Public housing for sale
  | 'sellerConditionalMapper'
  | 'quotaSprConditionalMapper'
  // Business space that is no plot
  | 'unitConditionConditionalMapper'
  | 'ceilingHeightConditionalMapper'
  | 'priceConditionalMapper'
  | 'monthlyRentConditionalMapper'
  | 'maintenanceFeeConditionalMapper'

/** What picks the options of a field from the reference data. */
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

/** What adds rules of the service, and checks that ask one. */
export const ValidationMapperEnum = {
  CorporateCeaRegistrationValidationMapper: 'corporateCeaRegistrationValidationMapper',
  CorporateAgentEmailValidationMapper: 'corporateAgentEmailValidationMapper',
  DescriptionHeadingValidationMapper: 'descriptionHeadingValidationMapper',
  /** Has no entry: the description's own rules stand alone. */
  DescriptionContentValidationMapper: 'descriptionContentValidationMapper',
  TemporaryPropertyPostalCodeValidationMapper: 'temporaryPropertyPostalCodeValidationMapper',
  PriceValidationMapper: 'priceValidationMapper'
} as const
export type ValidationMapperName = (typeof ValidationMapperEnum)[keyof typeof ValidationMapperEnum]

/** What a change of a field changes elsewhere. */
export type OnChangeFunctionName =
  | 'addressChangeListener'
  | 'postalCodeChangeListener'
  | 'propertyTypeChangeListener'
  | 'maskLocationChangeListener'
  | 'ceaNumberChangeListener'
