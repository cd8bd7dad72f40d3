import { COUNTRY, type Country } from '../../../base/constants/build'
import type { ListingRecord } from '../record/ListingRecord'

/** Position of listings whose own position is unknown, by market. */
export const DEFAULT_LAT_LONG: Record<Country, { latitude: number; longitude: number }> = {
  sg: { latitude: 1.3521, longitude: 103.8198 },
  my: { latitude: 3.139, longitude: 101.6869 },
  th: { latitude: 13.7563, longitude: 100.5018 }
}

/** Returns whether the listing's position is known. The market's default position counts as unknown. */
export function hasOwnPosition({ latitude, longitude }: ListingRecord['location'] = {}): boolean {
  const defaultPosition = DEFAULT_LAT_LONG[COUNTRY]
  return Boolean(
    latitude && longitude && (latitude !== defaultPosition.latitude || longitude !== defaultPosition.longitude)
  )
}
