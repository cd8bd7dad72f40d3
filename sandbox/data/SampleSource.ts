import type { CountryTables } from './tables/CountryTables'
import type { Country } from './types'

export type PictureKind =
  | 'building'
  | 'house'
  | 'room'
  | 'bedroom'
  | 'kitchen'
  | 'plan'
  | 'person'
  | 'woman'
  | 'man'
  | 'logo'
  | 'plus-code'
  | 'sell-with-me'
  | 'seller-pitch'

/** Everything that is needed to create a country's sample data. */
export interface SampleSource {
  country: Country
  tables: CountryTables
  now: number
  picture: (kind: PictureKind, id: number | string) => string
}
