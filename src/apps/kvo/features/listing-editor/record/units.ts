import { FLOOR_AREA_UNIT } from '../../../base/constants/countries'
import type { ListingRecord, Size } from './ListingRecord'

const metres: Record<string, number> = { m: 1, ft: 0.3048 }
const squareMetres: Record<string, number> = { sqm: 1, sqft: 0.3048 ** 2 }

/** Converts square metres to `unit`. Square feet are rounded to whole numbers. */
function areaIn(unit: string, area: number) {
  const value = area / (squareMetres[unit] ?? 1)
  return unit === 'sqft' ? Math.round(value) : Math.round(value * 100) / 100
}

const lengthOf = ({ value, unit = '' }: Size) => Number(value) * (metres[unit] ?? 1)

/** Width times length, converted to `unit`. */
export const areaOf = (width: Size, length: Size, unit: string): number =>
  areaIn(unit, lengthOf(width) * lengthOf(length))

/** Returns the floor area in the market's unit, or 0 if it is missing. */
export const floorAreaOf = ({ sizes }: ListingRecord): number => Number(formatFloorArea(sizes?.floorArea?.[0]) ?? 0)

/** Converts a floor area from the form's text to the record's format, and back. */
export function formatFloorArea(area: string): Size
export function formatFloorArea(area: Size | null | undefined): string | undefined
export function formatFloorArea(area: Size | string | null | undefined): Size | string | undefined {
  if (typeof area === 'string') return { value: area ? Number(area) : null, unit: FLOOR_AREA_UNIT }
  const { value, unit = FLOOR_AREA_UNIT } = area ?? {}
  if (!value) return undefined
  return String(unit === FLOOR_AREA_UNIT ? value : areaIn(FLOOR_AREA_UNIT, Number(value) * (squareMetres[unit] ?? 1)))
}
