/** The steps of the web page on which listings are created, by the fragments of its address. */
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
