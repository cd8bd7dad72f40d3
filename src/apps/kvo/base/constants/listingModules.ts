/** The steps in which listings are created, in their order, by the fragments of the web page's address. */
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
