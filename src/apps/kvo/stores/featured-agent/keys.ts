/** Tabs of the featured-agent screens. Links and the groups of suggestions use the same keys. */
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
  /** Not a tab, but the stations near a listing. */
  Transit: 'TRANSIT'
} as const
export type FeaturedAgentTabKey = (typeof FeaturedAgentTabKeys)[keyof typeof FeaturedAgentTabKeys]

/** Slots that can be booked from the rank of a listing. */
export const RankFeaturedAgentType = {
  Condo: FeaturedAgentTabKeys.Condo,
  Hdb: FeaturedAgentTabKeys.Hdb,
  NewLaunch: FeaturedAgentTabKeys.NewLaunches,
  Transit: FeaturedAgentTabKeys.Transit,
  Others: FeaturedAgentTabKeys.Others
} as const

/** Groups of new launches. The service uses them as types for bookings. */
export const NewLaunchesKey = { NewLaunchCondo: 'NEW_LAUNCH_CONDO', NewLaunchCommBuilding: 'NEW_LAUNCH_COMM' } as const

/** Slots on the "Others" tab, by `objectId`. */
export const FeaturedAgentTypes = { Expat: 'EXPAT', Lux: 'LUX', Land: 'LAND' } as const

/** The same codes as in listings. */
export const ListingPriorityTabKeys = { Sale: 'SALE', Rent: 'RENT' } as const
export type ListingPriorityTabKey = (typeof ListingPriorityTabKeys)[keyof typeof ListingPriorityTabKeys]

/** The same keys as in the prices of slots. */
export const BookingDuration = { ThirtyDays: '30d', NinetyDays: '90d', HundredEightyDays: '180d' } as const
export type BookingDuration = (typeof BookingDuration)[keyof typeof BookingDuration]
