/** A listing, as shown on the cards of a profile. */
export interface ListingCard {
  id: string
  name: string
  fullAddress: string
  price: { pretty: string }
  sizes: RoomCounts
  typeText: string
  /** Without a cover, the listing has no photo. */
  media?: { cover?: { V550?: string } }
  urls: ListingUrls
}

export interface RoomCounts {
  bedrooms?: { value: number }
  bathrooms?: { value: number }
}

export interface ListingUrls {
  listing: { mobile: string }
}
