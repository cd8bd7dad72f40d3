import type { Context } from 'hono'
import { graphqlService } from '../graphql'
import {
  aggregate,
  type Filters,
  findRecords,
  projectHomes,
  type TransactionRecord
} from '../insights/transactionRecords'
import { type SignedInEnv, service } from '../service'

/** Service for data about past sales and rentals in Singapore. */
export const transactionData = service()

type C = Context<SignedInEnv>

interface Paging {
  filters: Filters
  first?: number
  after?: string | null
}

function pageOf(found: TransactionRecord[], { first = found.length, after }: Paging) {
  const start = Number(after ?? 0)
  const end = start + first
  return {
    edges: found.slice(start, end).map(node => ({ node })),
    pageInfo: { hasNextPage: end < found.length, endCursor: String(end) }
  }
}

const unique = (values: (number | undefined)[]) =>
  [...new Set(values.filter(value => value !== undefined))].sort((a, b) => a - b)

const common = `
  propertyIdOssel: String!, projectName: String, contractDate: String, transactedPrice: Float, areaSqft: Float,
  bedrooms: Int, floor: String, flatTypeName: String, tenureType: String, propertyTypeEnum: String, latitude: Float,
  longitude: Float`

transactionData.post(
  '/v2/graphql',
  graphqlService(
    `scalar SalesTransactionsSGFilters
    scalar TransactionAggregationSGFilters
    enum TransactionAggregationPeriod { CUSTOM LAST_1_YEAR LAST_3_YEAR LAST_5_YEAR LAST_TRANSACTED_1_YEAR }
    enum TransactionType { SALES RENTALS }
    type PageInfo { hasNextPage: Boolean!, endCursor: String }
    type Sale { ${common}
      buildingNumber: String, streetName: String, completionYear: Int, districtCode: String, psf: Float, bathrooms: Int, hdbEstateName: String, storey: String, stack: String, units: String, tenureYears: Int,
      ssdMopDate: String, ssdStatus: String, propertyGroupType: String, planningRegion: String, planningArea: String,
      saleType: String }
    type Rental { ${common}
      psfMin: Float, areaSqftMin: Float, areaSqftMax: Float }
    type SaleEdge { node: Sale! }
    type RentalEdge { node: Rental! }
    type Sales { edges: [SaleEdge!]!, pageInfo: PageInfo! }
    type Rentals { edges: [RentalEdge!]!, pageInfo: PageInfo! }
    type BedBreakdown { bed: String!, bathrooms: [Int!] }
    type SalesMetadata { propertyTypeEnum: [String!], bedBreakdown: [BedBreakdown!], bedrooms: [Int!] }
    type RentalMetadata { bedrooms: [String!] }
    type SalesMetadataAnswer { metadata: SalesMetadata! }
    type RentalMetadataAnswer { metadata: RentalMetadata! }
    type ProjectHome {
      block: String!, floor: String, stack: String, storey: String, flatTypeName: String, areaSqft: Float, bedrooms: Int,
      bathrooms: Int }
    type Median { median: Float }
    type Month { month: Int!, year: Int!, transactionCount: Int!, psf: Median, transactedPrice: Median }
    type Trend { monthlyTrend: [Month!] }
    type Overall {
      lastTransactedPrice: Float, lastTransactedDate: String, transactedPrice: Median, psf: Median,
      transactionCount: Int!, trend: Trend }
    type Aggregation { overallAggregation: Overall! }
    type Query {
      salesTransactionsSG(filters: SalesTransactionsSGFilters!, first: Int, after: String): Sales!
      rentalTransactionsSG(filters: SalesTransactionsSGFilters!, first: Int, after: String): Rentals!
      salesMetadataSG(filters: SalesTransactionsSGFilters!): SalesMetadataAnswer!
      rentalMetadataSG(filters: SalesTransactionsSGFilters!): RentalMetadataAnswer!
      projectHomesSG(filters: SalesTransactionsSGFilters!): [ProjectHome!]!
      transactionAggregationSG(
        filters: TransactionAggregationSGFilters!
        aggregationPeriod: TransactionAggregationPeriod!
        transactionType: TransactionType!
      ): Aggregation!
    }`,
    {
      salesTransactionsSG: (paging: Paging, c: C) => pageOf(findRecords(c.var.world, 'SALE', paging.filters), paging),
      rentalTransactionsSG: (paging: Paging, c: C) => pageOf(findRecords(c.var.world, 'RENT', paging.filters), paging),
      salesMetadataSG: ({ filters }: Paging, c: C) => {
        const found = findRecords(c.var.world, 'SALE', filters)
        const bedrooms = unique(found.map(each => each.bedrooms))
        const bedBreakdown = bedrooms.map(bed => ({
          bed: String(bed),
          bathrooms: unique(found.filter(each => each.bedrooms === bed).map(each => each.bathrooms))
        }))
        const propertyTypeEnum = [...new Set(found.map(each => each.propertyTypeEnum))]
        return { metadata: { propertyTypeEnum, bedBreakdown, bedrooms } }
      },
      rentalMetadataSG: ({ filters }: Paging, c: C) => {
        const found = findRecords(c.var.world, 'RENT', filters)
        return { metadata: { bedrooms: unique(found.map(each => each.bedrooms)).map(String) } }
      },
      projectHomesSG: ({ filters }: Paging, c: C) =>
        projectHomes(c.var.world, String(filters.propertyIdOssel?.eq ?? '')),
      transactionAggregationSG: (
        request: { filters: Filters; aggregationPeriod: string; transactionType: 'SALES' | 'RENTALS' },
        c: C
      ) => {
        const found = findRecords(c.var.world, request.transactionType === 'SALES' ? 'SALE' : 'RENT', request.filters)
        return { overallAggregation: aggregate(c.var.clock.date(), found, request.aggregationPeriod) }
      }
    }
  )
)
