/** A sale. Fields whose value is unknown are omitted. */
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
  /** A range of floors, such as "10 TO 12". HDB records contain nothing more exact. */
  storey?: string
  floor?: string
  stack?: string
  units?: string
  flatTypeName?: string
  /** Tenure as text, such as "99-year leasehold". */
  tenureType?: string
  tenureYears?: number
  /** Date on which the seller's stamp duty no longer applies, or on which the minimum occupation period ends. */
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

export interface RentalTransaction {
  propertyIdOssel: string
  /** The service may leave out the project's name and coordinates for rentals. */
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

/** One page of a list that is sorted from newest to oldest. */
export interface Page<Node> {
  edges: Edge<Node>[]
  pageInfo: {
    hasNextPage: boolean
    /** Cursor of the next page. */
    endCursor?: string
  }
}

export interface SalesResponse {
  salesTransactionsSG: Page<SalesTransaction>
}

export interface RentalResponse {
  rentalTransactionsSG: Page<RentalTransaction>
}

/** A unit that can be selected: a single home or, for HDB, all flats of one type on a range of floors. */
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

/** Unit types that have been sold and rented out in a project. The lists are missing if there are none. */
export interface ProjectMetaData extends SalesMetaData, RentalMetaData {}

/** Response of the service, which leaves out empty lists. */
export interface ProjectMetaDataResponse {
  salesMetadataSG?: Partial<SalesMetaData['salesMetadataSG']>
  rentalMetadataSG?: Partial<RentalMetaData['rentalMetadataSG']>
}

export interface MonthlyTrend {
  /** 1 is January. */
  month: number
  year: number
  transactionCount: number
  /** Missing for a month without transactions. */
  psf?: { median?: number }
  transactedPrice?: { median?: number }
}

/** Medians of the sales or rentals in a period. */
export interface Aggregation {
  overallAggregation: {
    lastTransactedPrice?: number
    /** Null if there has never been any transaction, whatever the period. */
    lastTransactedDate: string | null
    transactedPrice?: { median?: number }
    psf?: { median?: number }
    trend?: { monthlyTrend?: MonthlyTrend[] }
  }
}

export interface SalesCount {
  transactionAggregationSG?: { overallAggregation?: { transactionCount?: number } }
}

/** Estimated price range per square foot, for one unit size in a project. */
export interface ProjectValuationEstimate {
  areaSqft?: number
  minPsf?: number
  maxPsf?: number
}

export interface ProjectValuationResponse {
  valuationEstimates?: ProjectValuationEstimate[]
}

/** Without comparable sales, there is no estimate, and `valuation_info` is missing. */
export interface UnitValuationResponse {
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
  results: UnitValuationResponse
}

/** A listing similar to the selected unit. */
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

/** Area in which similar listings were found. */
export const ResolutionLevels = { ProjectId: 'project_id', District: 'district' } as const
export type ResolutionLevels = (typeof ResolutionLevels)[keyof typeof ResolutionLevels]

export interface SimilarListingsResponse {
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

/** Whether the seller's stamp duty or the minimum occupation period still applies. */
export const SsdStatus = { Complete: 'COMPLETE', Ongoing: 'ONGOING' } as const

export const Tenure = { Leasehold: 'leasehold', Freehold: 'freehold' } as const
export type Tenure = (typeof Tenure)[keyof typeof Tenure]
