interface Text {
  text: string
}

/** A listing as its buyers see it, in the language that was asked for. */
export interface UnifiedListing {
  id: number
  /** By locale. */
  title?: Record<string, string>
  headlines?: (Text & { locale: string })[]
  /** In `urlTemplate`, "${viewType}" stands for the size that is wanted. */
  media?: { cover?: { urlTemplate: string }[] }
  location?: { address?: { formatted?: string } }
  unitDetails?: {
    configuration?: Partial<Record<'bedrooms' | 'bathrooms' | 'extrarooms', { value: number }>>
    dimensions?: { floor?: { size?: { formatted: string }[] } }
    parkingSpots?: number
  }
  project?: { metaByType?: { verified?: { property?: { type?: Text } } } }
  listingType?: Text
  price?: { formatted?: string; min?: number }
  /** In seconds since 1970. */
  dates?: { firstPosted?: { timestamp: number } }
  urls?: { listing?: { desktopByLocales?: Record<string, string>; mobile?: string } }
}
