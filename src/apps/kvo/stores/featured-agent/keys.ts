/** The tabs of the featured-agent screens. Links and the groups of suggestions name them by the same words. */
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
  /** No tab: the stations near a listing. */
  Transit: 'TRANSIT'
} as const
export type FeaturedAgentTabKey = (typeof FeaturedAgentTabKeys)[keyof typeof FeaturedAgentTabKeys]

/** What can be booked from the rank of a listing. */
export const RankFeaturedAgentType = {
  Condo: FeaturedAgentTabKeys.Condo,
  Hdb: FeaturedAgentTabKeys.Hdb,
  NewLaunch: FeaturedAgentTabKeys.NewLaunches,
  Transit: FeaturedAgentTabKeys.Transit,
  Others: FeaturedAgentTabKeys.Others
} as const

/** The groups of new launches, by the types under which the service books them. */
export const NewLaunchesKey = { NewLaunchCondo: 'NEW_LAUNCH_CONDO', NewLaunchCommBuilding: 'NEW_LAUNCH_COMM' } as const

/** The slots of the tab "Others", by their `objectId`. */
export const FeaturedAgentTypes = { Expat: 'EXPAT', Lux: 'LUX', Land: 'LAND' } as const

/** As listings name their type. */
export const ListingPriorityTabKeys = { Sale: 'SALE', Rent: 'RENT' } as const
export type ListingPriorityTabKey = (typeof ListingPriorityTabKeys)[keyof typeof ListingPriorityTabKeys]

/** As slots name their prices. */
export const BookingDuration = { ThirtyDays: '30d', NinetyDays: '90d', HundredEightyDays: '180d' } as const
export type BookingDuration = (typeof BookingDuration)[keyof typeof BookingDuration]
