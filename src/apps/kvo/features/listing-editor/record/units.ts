import { ofMarket } from '../../../base/constants/build'
import type { ListingRecord, Size } from './ListingRecord'

/** What floors are measured in here. */
export const FLOOR_AREA_UNIT = ofMarket<'sqft' | 'sqm'>({ sg: 'sqft', my: 'sqft', th: 'sqm' })

const metres: Record<string, number> = { m: 1, ft: 0.3048 }
const squareMetres: Record<string, number> = { sqm: 1, sqft: 0.3048 ** 2 }

/** Square feet are counted whole. */
function areaIn(unit: string, area: number) {
  const value = area / (squareMetres[unit] ?? 1)
  return unit === 'sqft' ? Math.round(value) : Math.round(value * 100) / 100
}

const lengthOf = ({ value, unit = '' }: Size) => Number(value) * (metres[unit] ?? 1)

/** What two sides make, in another unit than theirs. */
export const areaOf = (width: Size, length: Size, unit: string): number =>
  areaIn(unit, lengthOf(width) * lengthOf(length))

/** The floor area in the market's unit, whatever it was entered in; 0 while there is none. */
export const floorAreaOf = ({ sizes }: ListingRecord): number => Number(formatFloorArea(sizes?.floorArea?.[0]) ?? 0)

/** Makes the record's entry of the form's text, and the text of the entry. */
export function formatFloorArea(area: string): Size
export function formatFloorArea(area: Size | null | undefined): string | undefined
export function formatFloorArea(area: Size | string | null | undefined): Size | string | undefined {
  if (typeof area === 'string') return { value: area ? Number(area) : null, unit: FLOOR_AREA_UNIT }
  const { value, unit = FLOOR_AREA_UNIT } = area ?? {}
  if (!value) return undefined
  return String(unit === FLOOR_AREA_UNIT ? value : areaIn(FLOOR_AREA_UNIT, Number(value) * (squareMetres[unit] ?? 1)))
}
