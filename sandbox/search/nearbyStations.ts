import { type StationRow, stations } from '../data/tables/stations'
import type { Coordinates, Country } from '../data/types'

/** Returns the stations within walking distance, nearest first. */
export function nearbyStations(country: Country, { latitude, longitude }: Coordinates): StationRow[] {
  const distance = ([, , ownLatitude, ownLongitude]: StationRow) =>
    Math.hypot(ownLatitude - latitude, ownLongitude - longitude)
  return (stations[country] ?? []).filter(row => distance(row) < 0.018).sort((a, b) => distance(a) - distance(b))
}
