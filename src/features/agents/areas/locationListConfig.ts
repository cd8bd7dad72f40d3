import { regions } from '../parts/regions'
import { LevelCode } from './LevelCode'

interface AreaEntry {
  id: string
  name: string
}

/** An estate's code is its position in this list, starting at 1. */
const hdbEstates = [
  'Ang Mo Kio',
  'Bedok',
  'Bishan',
  'Bukit Batok',
  'Bukit Merah',
  'Bukit Panjang',
  'Choa Chu Kang',
  'Clementi',
  'Geylang',
  'Hougang',
  'Jurong East',
  'Jurong West',
  'Kallang / Whampoa',
  'Marine Parade',
  'Pasir Ris',
  'Punggol',
  'Queenstown',
  'Sembawang',
  'Sengkang',
  'Serangoon',
  'Tampines',
  'Tengah',
  'Toa Payoh',
  'Woodlands',
  'Yishun'
]

/** The areas that an agent can select, with their codes in the profile. */
export const locationListConfig: Record<LevelCode, readonly AreaEntry[]> = {
  [LevelCode.Regions]: regions.map(({ code, name }) => ({ id: code, name })),
  [LevelCode.HdbEstates]: hdbEstates.map((name, index) => ({ id: String(index + 1), name }))
}
