// The documents that the transaction service is asked with.

const both = `
  id propertyIdOssel projectName contractDate transactedPrice areaSqft bedrooms buildingNumber streetName address
  floor flatTypeName tenureType propertyTypeEnum completionYear districtCode latitude longitude`

const page = 'pageInfo { hasNextPage endCursor }'

export const SALES_TRANSACTIONS_SG = `
query SalesTransactionsSG($filters: SalesTransactionsSGFilters!, $first: Int!, $after: String) {
  salesTransactionsSG(filters: $filters, first: $first, after: $after) {
    edges { node { ${both}
      psf bathrooms hdbEstateName storey stack units tenureYears ssdMopDate ssdStatus propertyGroupType
      planningRegion planningArea saleType
    } }
    ${page}
  }
}`

export const RENTAL_TRANSACTIONS_SG = `
query RentalTransactionsSG($filters: SalesTransactionsSGFilters!, $first: Int!, $after: String) {
  rentalTransactionsSG(filters: $filters, first: $first, after: $after) {
    edges { node { ${both}
      psfMin areaSqftMin areaSqftMax
    } }
    ${page}
  }
}`

export const PROJECT_METADATA_SG = `
query ProjectMetadataSG($filters: SalesTransactionsSGFilters!) {
  salesMetadataSG(filters: $filters) { metadata { propertyTypeEnum bedBreakdown { bed bathrooms } bedrooms } }
  rentalMetadataSG(filters: $filters) { metadata { bedrooms } }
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
