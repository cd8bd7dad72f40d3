/** What a GraphQL service has been given names for, and what the app can do without. */
interface OpenNames {
  /** Types that a document may name. GraphQL's own need no mention. */
  types?: string[]
  /** Fields, arguments and members of inputs that a real service may lack: "Listing.statusDate", "Query.listings.sortByCode". */
  lacks?: string[]
}

/** Without them, agents see all of their listings, the newest first. */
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

/** By the path of the service. One unknown name refuses a whole document. */
export const openNames: Record<string, OpenNames> = {
  // Of what agents look for there, nothing has a name.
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
      // Nobody has given its name, but a variable has to have one.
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
