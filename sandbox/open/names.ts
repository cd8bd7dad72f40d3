/** How the GraphQL schema of a simulated back end differs from the sandbox's. */
interface OpenNames {
  /** Types that queries can name, for example for variables. GraphQL's built-in scalar types are always allowed. */
  types?: string[]
  /**
   * Fields, arguments and input fields that a real service may lack, such as "Listing.statusDate" or
   * "Query.listings.sortByCode".
   */
  lacks?: string[]
}

/** Arguments that a back end may not support. Without them, agents see all their listings, newest first. */
const listingFilters = [
  'channelCode',
  'fromPrice',
  'isAuction',
  'isAutoUpgrade',
  'listerId',
  'listingListerType',
  'listingProductCode',
  'locationLevel1',
  'locationLevel1NanoId',
  'locationLevel1Text',
  'locationLevel2',
  'locationLevel2NanoId',
  'locationLevel2Text',
  'locationLevel3',
  'locationLevel3NanoId',
  'locationLevel3Text',
  'locationLevel5',
  'locationLevel5NanoId',
  'locationLevel5Text',
  'organisationId',
  'propertyCategoryTypeCode',
  'propertyTypeCode',
  'quality',
  'searchText',
  'sortByCode',
  'toPrice',
  'unitTypeCode'
]

/** Restrictions on names in GraphQL queries, by path of the service. A single unknown name fails the whole query. */
export const openNames: Record<string, OpenNames> = {
  // Allow this type name, although real services may use another: queries have to declare their variables' types.
  '/quarlo/v1/unified-search/graphql': { types: ['SalesFilter'] },
  '/quarlo/v2/graphql': { types: ['SalesFilter'], lacks: ['Query.metadata'] },
  '/sembrio/pro/tollick/graphql': {
    types: [
      'AddListingInput',
      'Listing',
      'NewBuildingInput',
      'PreValidateListingInput',
      'PublishListingInput',
      'ReadLeadV2Input',
      'SummarySpecialist',
      'SummarySpecialistDetail',
      'UpdateListingInput',
      'UpdateUserInput'
    ],
    lacks: [
      'Listing.isCrossListingActive',
      'Listing.statusDate',
      'ListingPage.totalPerStatus',
      ...listingFilters.map(name => `Query.listings.${name}`)
    ]
  },
  '/transactions/v2/graphql': {
    types: [
      // Allow this type name, although real services may use another: queries have to declare their variables' types.
      'SalesTransactionsSGFilters',
      'TransactionAggregationPeriod',
      'TransactionAggregationSGFilters',
      'TransactionType'
    ],
    lacks: [
      'Query.projectHomesSG',
      'Query.rentalTransactionsSG.after',
      'Query.rentalTransactionsSG.first',
      'Query.salesTransactionsSG.after',
      'Query.salesTransactionsSG.first',
      'Rental.latitude',
      'Rental.longitude',
      'Rental.projectName',
      'Rentals.pageInfo',
      'Sales.pageInfo'
    ]
  }
}
