/** The editor's routes, in the order of its steps. The last one is not a step. */
export const Screen = {
  ListingType: 'ListingType',
  Location: 'Location',
  Details: 'Details',
  Price: 'Price',
  Description: 'Description',
  Gallery: 'Gallery',
  PlatformPosting: 'PlatformPosting',
  Preview: 'Preview',
  SaveListing: 'SaveListing'
} as const
export type Screen = (typeof Screen)[keyof typeof Screen]
