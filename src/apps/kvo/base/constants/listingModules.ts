/** Steps of listing creation, in order. The values are the URL fragments of the web page. */
export const Module = {
  ListingType: 'listing-type',
  Location: 'location',
  UnitDetails: 'unit-details',
  Price: 'price',
  Description: 'description',
  Gallery: 'gallery',
  Preview: 'preview'
} as const

export const ModuleStatus = {
  Complete: 'complete',
  Incomplete: 'incomplete',
  Disabled: 'disabled',
  Error: 'error',
  InProgress: 'in-progress'
} as const
