// GraphQL queries for the transaction service. It rejects a whole query for a single unknown field.

const commonFields = `propertyIdOssel contractDate transactedPrice areaSqft bedrooms floor flatTypeName tenureType propertyTypeEnum`

/** `basicQuery` has no pagination and no `extraFields`, because some services support neither. */
const transactions = (name: string, basicFields: string, extraFields = '') => ({
  name: `${name}TransactionsSG` as const,
  fullQuery: `
query ($filters: SalesTransactionsSGFilters!, $first: Int!, $after: String) {
  ${name}TransactionsSG(filters: $filters, first: $first, after: $after) {
    edges { node { ${commonFields} ${basicFields} ${extraFields} } }
    pageInfo { hasNextPage endCursor }
  }
}`,
  basicQuery: `
query ($filters: SalesTransactionsSGFilters!) {
  ${name}TransactionsSG(filters: $filters) { edges { node { ${commonFields} ${basicFields} } } }
}`
})
export type TransactionDocuments = ReturnType<typeof transactions>

export const SALES_TRANSACTIONS_SG = transactions(
  'sales',
  `psf projectName hdbEstateName bathrooms buildingNumber streetName storey stack units tenureYears ssdMopDate ssdStatus
  completionYear propertyGroupType districtCode planningRegion planningArea latitude longitude saleType`
)

export const RENTAL_TRANSACTIONS_SG = transactions(
  'rental',
  'psfMin areaSqftMin areaSqftMax',
  // These fields are needed to find similar projects.
  'projectName latitude longitude'
)

export const PROJECT_METADATA_SG = `
query ProjectMetadataSG($filters: SalesTransactionsSGFilters!) {
  salesMetadataSG(filters: $filters) { metadata { propertyTypeEnum bedBreakdown { bed bathrooms } bedrooms } }
  rentalMetadataSG(filters: $filters) { metadata { bedrooms } }
}`

export const PROJECT_HOMES_SG = `
query ProjectHomesSG($filters: SalesTransactionsSGFilters!) {
  projectHomesSG(filters: $filters) { block floor stack storey flatTypeName areaSqft bedrooms bathrooms }
}`

const aggregation = (name: string, selection: string) => `
query ${name}(
  $filters: TransactionAggregationSGFilters!
  $aggregationPeriod: TransactionAggregationPeriod!
  $transactionType: TransactionType!
) {
  transactionAggregationSG(
    filters: $filters
    aggregationPeriod: $aggregationPeriod
    transactionType: $transactionType
  ) {
    overallAggregation { ${selection} }
  }
}`

export const TRANSACTION_AGGREGATION_SG = aggregation(
  'TransactionAggregationSG',
  `
      lastTransactedPrice
      lastTransactedDate
      transactedPrice { median }
      psf { median }
      trend {
        monthlyTrend {
          psf { median }
          transactedPrice { median }
          transactionCount
          month
          year
        }
      }
    `
)

export const SALES_COUNT_SG = aggregation('SalesCountSG', 'transactionCount')
