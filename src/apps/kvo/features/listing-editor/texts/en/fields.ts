/** The names of the form's fields. The rule sets take them in the language of the app. */
export const fields = {
  location: 'Project or building',
  existingPostalCode: 'Address of the unit',
  propertyTypeGroup: 'Property type',
  propertyType: 'Kind of property',
  postalCode: 'Postal code',
  propertyName: 'Project or building',
  alternateName: 'Name of the building in English',
  streetName: 'Street',
  region: 'Region',
  state: 'State or province',
  district: 'District',
  city: 'City',
  area: 'Township',
  townshipText: 'Name of the township',
  listingInTownship: 'The building is not in a township',
  hdbEstate: 'HDB estate',
  googleMapsPlusCode: 'Google Maps plus code',
  maskLocation: 'Show only roughly where it is',
  tenureResidential: 'Tenure',
  tenureCommercial: 'Tenure',
  top: 'Year of completion',
  developer: 'Developer',
  floors: 'Number of floors',
  facilitiesResidential: 'Facilities',

  listingV3Toggle: 'Try our new editor',

  listingType: 'This listing is',
  priceGroup: 'Price',
  price: 'Price',
  priceType: 'Kind of price',
  maintenanceFee: 'Monthly maintenance fee',
  availability: 'Available',
  availableDate: 'Available from',
  auctionDate: 'Date of the auction',
  leaseTerm: 'Lease term',
  cobroke: 'Open to co-broking',

  bedrooms: 'Bedrooms',
  bathrooms: 'Bathrooms',
  extrarooms: 'Other rooms',
  roomType: 'Type of room',
  roomSize: 'Room size',
  hdbType: 'HDB type',
  unitType: 'Unit type',
  floor_area: 'Floor size',
  floorDimensions: 'Width and length of the floor',
  floorX: 'Width',
  floorY: 'Length',
  landArea: 'Land area',
  landSize: 'Land area',
  landUnit: 'Measured in',
  landDimensions: 'Width and length of the land',
  landWidth: 'Width',
  landLength: 'Length',

  block: 'Block',
  unitNumber: 'Floor and unit number',
  floor: 'Floor',
  unit: 'Unit',
  maskUnitNumber: 'Hide the unit number',
  floorLevel: 'Floor level',
  facing: 'Facing',
  titleType: 'Title type',
  landTitleType: 'Land title type',
  bumiLot: 'Bumi lot',
  leaseYears: 'Years left on the lease',

  furnishing: 'Furnishing',
  condition: 'Condition',
  features: 'Unit features',
  propertyUses: 'Permitted use',

  sellerResidency: 'Residency of the seller',
  sellerEthnic: 'Ethnicity of the seller',
  quotaSpr: 'Is the sale restricted by the non-Malaysian SPR quota?',
  quotaEthnic: 'Is the sale restricted by the ethnic quota?',

  tenantEligibility: 'Does the owner welcome tenants of every race?',
  maxTenants: 'Maximum number of tenants',
  tenantGender: 'Gender of the tenants',
  ownerStays: 'Does the owner live in the unit?',
  cookingType: 'Cooking',
  petFriendly: 'Are pets allowed?',
  wifiIncluded: 'Is Wi-Fi included?',
  utilitiesIncluded: 'Are utilities included?',
  visitorsAllowed: 'Are visitors allowed?',

  airConditioning: 'Hours of central air-conditioning',
  ramp: 'Is there a ramp?',
  highCeiling: 'Is the ceiling high?',
  ceilingHeight: 'Ceiling height in metres',
  floorLoading: 'Floor loading',
  floorLoadingCapacity: 'Floor loading capacity in kN/m²',
  electricityPhase: 'Electricity',
  electricitySupply: 'Electricity supply in amperes',
  cargoLifts: 'Cargo lifts',
  passengerLifts: 'Passenger lifts',
  liftCapacity: 'Maximum load of a lift in kg',
  parkingSpots: 'Parking spots',
  parkingFee: 'Parking fee',

  headline: 'Headline',
  description: 'Description',
  headlineTh: 'Headline in Thai',
  descriptionTh: 'Description in Thai',
  headlineEn: 'Headline in English',
  descriptionEn: 'Description in English',

  listerName: 'Name of the contact',
  listerMobile: 'Mobile number',
  listerPhone: 'Other phone number',
  listerEmail: 'Email',
  listerLicence: 'CEA licence number',
  listerLine: 'LINE ID',
  referenceNumber: 'Your reference number',
  referenceNote: 'Reference note',

  photos: 'Photos',
  floorPlans: 'Floor plans',
  videos: 'Videos',
  virtualTours: 'Virtual tours'
} as const

/** What a field says besides its name. */
export const hints: Partial<Record<keyof typeof fields, string>> = {
  listingV3Toggle: 'It has fewer steps, and writes texts for you.',
  postalCode: 'Buyers see your listing at this place on the map.',
  auctionDate: 'Leave it empty if there is no auction.',
  cobroke: 'Other agents may bring their clients, and you share the commission.',
  headline: 'Say in a few words what makes this property special.',
  headlineTh: 'Say in a few words what makes this property special.',
  referenceNumber: 'For your own records. Nobody else sees it.',
  referenceNote: 'For you and your colleagues. Buyers and tenants do not see it.',
  googleMapsPlusCode: 'For example 6PM35P56+5J'
}

/** Below a field. */
export const footers: Partial<Record<keyof typeof fields, string>> = {
  listingV3Toggle: 'Use it for my next listings'
}

export const options = {
  yes: 'Yes',
  no: 'No',
  unspecified: 'Unspecified',
  other: 'Other',
  available_now: 'Now',
  available_later: 'Later',
  sqm: 'sqm'
} as const

/** "{0}" is the field, and "{1}" the limit. */
export const messages = {
  required: 'Please fill this in',
  minimum: '{0} must be at least {1}',
  whole_number: 'Enter a whole number',
  maximum_length: 'Use at most {1} characters',
  punctuation: 'Use each punctuation mark only once',
  offensive: 'Leave out words that may offend a group of people',
  postal_code_digits: 'Enter a postal code with 6 digits',
  postal_code_digits_5: 'Enter a postal code with 5 digits',
  postal_code_unknown: 'We cannot find this postal code',
  plus_code: 'Enter a plus code, such as 6PM35P56+5J',
  year: 'Enter a year with four digits',
  phone: 'Enter a phone number with digits alone',
  email: 'Enter an email address, such as name@example.com',
  auction_over: 'The auction is over. Choose another date, or remove it',
  option: 'Please choose again'
} as const
