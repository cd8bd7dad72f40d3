/** A home that was sold. Whatever the register does not know is missing. */
export interface SalesTransaction {
  propertyIdOssel: string
  projectName?: string
  hdbEstateName?: string
  /** YYYY-MM-DD */
  contractDate?: string
  transactedPrice?: number
  psf?: number
  areaSqft?: number
  bedrooms?: number
  bathrooms?: number
  buildingNumber?: string
  streetName?: string
  /** A range of floors, such as "10 TO 12". Of public housing, nothing more exact is known. */
  storey?: string
  floor?: string
  stack?: string
  units?: string
  flatTypeName?: string
  /** In words, such as "99-year leasehold". */
  tenureType?: string
  tenureYears?: number
  /** Until this day the owner pays for selling, or has to live there. */
  ssdMopDate?: string
  ssdStatus?: string
  completionYear?: number
  propertyGroupType?: string
  propertyTypeEnum?: string
  districtCode?: string
  planningRegion?: string
  planningArea?: string
  latitude?: number
  longitude?: number
  saleType?: string
}

/** A home that was let. */
export interface RentalTransaction {
  propertyIdOssel: string
  /** Like its place, missing where the service does not tell it of rentals. */
  projectName?: string
  contractDate?: string
  /** The monthly rent. */
  transactedPrice?: number
  psfMin?: number
  areaSqft?: number
  areaSqftMin?: number
  areaSqftMax?: number
  bedrooms?: number
  floor?: string
  flatTypeName?: string
  tenureType?: string
  propertyTypeEnum?: string
  latitude?: number
  longitude?: number
}

export interface Edge<Node> {
  node: Node
}

/** One page of a list, the newest first. */
export interface Page<Node> {
  edges: Edge<Node>[]
  pageInfo: {
    hasNextPage: boolean
    /** Where the next page begins. */
    endCursor?: string
  }
}

export interface SalesAnswer {
  salesTransactionsSG: Page<SalesTransaction>
}

export interface RentalAnswer {
  rentalTransactionsSG: Page<RentalTransaction>
}

/** What can be chosen as a unit: a home or, of public housing, all of one type on a range of floors. */
export interface ProjectHome {
  block: string
  floor?: string
  stack?: string
  storey?: string
  flatTypeName?: string
  areaSqft?: number
  bedrooms?: number
  bathrooms?: number
}

export interface SalesMetaData {
  salesMetadataSG: {
    metadata: {
      propertyTypeEnum?: string[]
      bedBreakdown?: { bed?: string; bathrooms?: number[] }[]
      bedrooms?: number[]
    }
  }
}

export interface RentalMetaData {
  rentalMetadataSG: { metadata: { bedrooms?: string[] } }
}

/** What was sold and let in a project. Of a project without sales, the lists for sales are empty. */
export interface ProjectMetaData extends SalesMetaData, RentalMetaData {}

/** The same as the service tells it: without what there is nothing of. */
export interface ProjectMetaDataAnswer {
  salesMetadataSG?: Partial<SalesMetaData['salesMetadataSG']>
  rentalMetadataSG?: Partial<RentalMetaData['rentalMetadataSG']>
}

export interface MonthlyTrend {
  /** 1 is January. */
  month: number
  year: number
  transactionCount: number
  /** A month without transactions has no median. */
  psf?: { median?: number }
  transactedPrice?: { median?: number }
}

/** Medians of what was sold or let in a period. */
export interface Aggregation {
  overallAggregation: {
    lastTransactedPrice?: number
    /** `null` when nothing was ever sold or let, in no period. */
    lastTransactedDate: string | null
    transactedPrice?: { median?: number }
    psf?: { median?: number }
    trend?: { monthlyTrend?: MonthlyTrend[] }
  }
}

export interface SalesCount {
  transactionAggregationSG?: { overallAggregation?: { transactionCount?: number } }
}

/** What units of one size in a project should cost. */
export interface ProjectValuationEstimate {
  areaSqft?: number
  minPsf?: number
  maxPsf?: number
}

export interface ProjectValuationAnswer {
  valuationEstimates?: ProjectValuationEstimate[]
}

/** Without comparable sales there is no estimate, and `valuation_info` is missing. */
export interface UnitValuationAnswer {
  valuation_info?: {
    current_proxyprice: number
    current_proxyprice_psf: number
    current_proxyprice_range_lower_limit: number
    current_proxyprice_range_upper_limit: number
    /** From 0 to 1. */
    current_proxyprice_confidence_score: number
    total_comparables_transactions: number
  }
}

export interface UnitValuationEstimate {
  minPrice: number
  maxPrice: number
  minPsf: number
  maxPsf: number
  currentPrice: number
  currentPsf: number
  confidence_score: number
  results: UnitValuationAnswer
}

/** A home on the market. */
export interface SimilarListing {
  id: number
  askingPrice?: number
  price?: number
  areaSqft?: number
  size?: number
  bedrooms?: number
  bathrooms?: number
  address?: string
  projectName?: string
  thumbnail?: string
}

/** How far around a project its similar listings lie. */
export const ResolutionLevels = { ProjectId: 'project_id', District: 'district' } as const
export type ResolutionLevels = (typeof ResolutionLevels)[keyof typeof ResolutionLevels]

export interface SimilarListingsAnswer {
  listings: SimilarListing[]
  resolutionLevel: ResolutionLevels
  count: number
}

export interface SimilarListingsRequest {
  projectId: string
  listingType: 'SALE' | 'RENT'
  bedrooms?: number
  areaSqft?: number
}

/** Whether an owner still pays for selling, or has to live there. */
export const SsdStatus = { Complete: 'COMPLETE', Ongoing: 'ONGOING' } as const

export const Tenure = { Leasehold: 'leasehold', Freehold: 'freehold' } as const
export type Tenure = (typeof Tenure)[keyof typeof Tenure]
