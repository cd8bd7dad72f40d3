/** The routes of the flow, in the order of its steps; the last is none. */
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
