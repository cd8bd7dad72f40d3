/** Names that a GraphQL service is known to have, and names that it may lack, which the app can do without. */
interface OpenNames {
  /** Types that documents can use, apart from GraphQL's own. */
  types?: string[]
  /**
   * Fields, arguments and input fields that a real service may lack, such as "Listing.statusDate" or
   * "Query.listings.sortByCode".
   */
  lacks?: string[]
}

/** Without these filters, agents see all their listings, newest first. */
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

/** Names by path of the service. A single unknown name makes a service reject the whole document. */
export const openNames: Record<string, OpenNames> = {
  // The names of what agents search for there aren't documented.
  '/quarlo/v1/unified-search/graphql': { types: ['SalesFilter'] },
  '/quarlo/v2/graphql': { types: ['SalesFilter'] },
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
      // The name of this type isn't documented, but variables need one.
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
