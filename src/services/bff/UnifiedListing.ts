interface Text {
  text: string
}

/** A listing as buyers see it, in the requested language. */
export interface UnifiedListing {
  id: number
  /** Titles by locale. */
  title?: Record<string, string>
  headlines?: (Text & { locale: string })[]
  /** In `urlTemplate`, "${viewType}" is the placeholder for the size. */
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
