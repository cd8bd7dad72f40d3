// Names that the field configs refer to. The compiler rejects any others.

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
  /** Cards with a single choice. */
  SelectionCard: 'SelectionCard',
  /** Radio buttons for a few short options, such as yes and no. */
  RadioGroup: 'RadioGroup',
  /** A single choice from a long list, in a bottom sheet. */
  Dropdown: 'Dropdown',
  /** Chips with several choices. The value is a list of options. */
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

/** Functions that decide whether fields are shown, and clear hidden ones. */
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
  // Shows the available date and lease term of rentals
  | 'rentTermsConditionalMapper'
  // Shows the tenancy of listings for sale
  | 'tenancyConditionalMapper'
  // Shows until when a listing for sale is tenanted
  | 'tenantedUntilConditionalMapper'
  | 'corporateAccountConditionalMapper'
  // Holds once the building is chosen or entered by hand
  | 'locationDetailsConditionalMapper'
  // Holds if the project has several addresses
  | 'postalCodeChoiceConditionalMapper'
  // Holds if the project has one address at most
  | 'postalCodeFixedConditionalMapper'
  | 'temporaryPropertyConditionalMapper'
  // Holds unless the building is entered by hand
  | 'projectConditionalMapper'
  | 'completionYearConditionalMapper'
  | 'hdbTypeConditionalMapper'
  | 'floorAreaConditionalMapper'
  | 'roomSizeConditionalMapper'
  // Shows the optional land area of houses. Plots of land require an area
  | 'landAreaConditionalMapper'
  | 'plotAreaConditionalMapper'
  // Holds for HDB flats for sale
  | 'sellerConditionalMapper'
  | 'quotaSprConditionalMapper'
  // Holds for commercial property other than land
  | 'unitConditionConditionalMapper'
  | 'ceilingHeightConditionalMapper'
  | 'priceConditionalMapper'
  | 'monthlyRentConditionalMapper'
  | 'maintenanceFeeConditionalMapper'

/** Functions that pick a field's options from the reference data. */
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

/** Functions that add the service's rules, and validators that send requests. */
export const ValidationMapperEnum = {
  CorporateCeaRegistrationValidationMapper: 'corporateCeaRegistrationValidationMapper',
  CorporateAgentEmailValidationMapper: 'corporateAgentEmailValidationMapper',
  DescriptionHeadingValidationMapper: 'descriptionHeadingValidationMapper',
  /** Has no function: the description uses only the rules in its config. */
  DescriptionContentValidationMapper: 'descriptionContentValidationMapper',
  TemporaryPropertyPostalCodeValidationMapper: 'temporaryPropertyPostalCodeValidationMapper',
  PriceValidationMapper: 'priceValidationMapper'
} as const
export type ValidationMapperName = (typeof ValidationMapperEnum)[keyof typeof ValidationMapperEnum]

/** Listeners that update other data when a field changes. */
export type OnChangeFunctionName =
  | 'addressChangeListener'
  | 'postalCodeChangeListener'
  | 'propertyTypeChangeListener'
  | 'maskLocationChangeListener'
  | 'ceaNumberChangeListener'
