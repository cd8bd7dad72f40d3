/** A listing, as shown on the cards of a profile. */
export interface ListingCard {
  id: string
  name: string
  fullAddress: string
  price: { pretty: string }
  sizes: RoomCounts
  typeText: string
  /** The cover is missing if the listing has no photos. */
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
