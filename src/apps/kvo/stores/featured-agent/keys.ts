/** Tabs of the featured-agent screens. Deep links and the property groups of search suggestions use the same keys. */
export const FeaturedAgentTabKeys = {
  /** The agent's own slots. */
  Active: 'ACTIVE',
  Condo: 'CONDO',
  Hdb: 'HDB',
  NewLaunches: 'NEW_LAUNCH',
  CommBuilding: 'COMMERCIAL',
  CondoDistrict: 'CONDO_DISTRICT',
  RetailDistrict: 'RETAIL_DISTRICT',
  OfficeDistrict: 'OFFICE_DISTRICT',
  IndustrialDistrict: 'INDUSTRIAL_DISTRICT',
  ResidentialDistrict: 'RESIDENTIAL_DISTRICT',
  ResidentialArea: 'RESIDENTIAL_AREA',
  CommercialDistrict: 'COMMERCIAL_DISTRICT',
  CommercialArea: 'COMMERCIAL_AREA',
  Mrt: 'MRT',
  Others: 'OTHERS',
  /** Stations near a listing. Unlike the other keys, this one has no tab. */
  Transit: 'TRANSIT'
} as const
export type FeaturedAgentTabKey = (typeof FeaturedAgentTabKeys)[keyof typeof FeaturedAgentTabKeys]

/** Types of slots that agents can book from a listing's rank dialog. */
export const RankFeaturedAgentType = {
  Condo: FeaturedAgentTabKeys.Condo,
  Hdb: FeaturedAgentTabKeys.Hdb,
  NewLaunch: FeaturedAgentTabKeys.NewLaunches,
  Transit: FeaturedAgentTabKeys.Transit,
  Others: FeaturedAgentTabKeys.Others
} as const

/** Keys for the two sections of new launches. The service uses them as slot types in bookings. */
export const NewLaunchesKey = { NewLaunchCondo: 'NEW_LAUNCH_CONDO', NewLaunchCommBuilding: 'NEW_LAUNCH_COMM' } as const

/** Values of `objectId` for the slots on the "Others" tab. */
export const FeaturedAgentTypes = { Expat: 'EXPAT', Lux: 'LUX', Land: 'LAND' } as const

/** Keys of the tabs for prioritized listings: sale and rent. The listing types have the same codes. */
export const ListingPriorityTabKeys = { Sale: 'SALE', Rent: 'RENT' } as const
export type ListingPriorityTabKey = (typeof ListingPriorityTabKeys)[keyof typeof ListingPriorityTabKeys]

/** Durations of a booking. The prices of slots use the same keys. */
export const BookingDuration = { ThirtyDays: '30d', NinetyDays: '90d', HundredEightyDays: '180d' } as const
export type BookingDuration = (typeof BookingDuration)[keyof typeof BookingDuration]
