export const NotificationTypeEnum = {
  All: 'all',
  ListingPriceChange: 'listing_price_change',
  ListingAddition: 'listing_addition'
} as const

export const PriceChangeEnum = { Increase: 'increase' } as const
