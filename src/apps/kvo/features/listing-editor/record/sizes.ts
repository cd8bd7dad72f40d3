import type { ListingRecord, Size } from './ListingRecord'
import { isFilled, read, write } from './paths'
import { Serializer } from './Serializer'
import { areaOf, formatFloorArea } from './units'

const firstOf = (listing: ListingRecord, path: string) => (read(listing, path) as Size[] | null | undefined)?.[0]

abstract class SizeSerializer extends Serializer {
  deserialize(listing: ListingRecord) {
    return this.fieldName ? (firstOf(listing, this.fieldName)?.value ?? undefined) : undefined
  }
}

/** One side of the floor. Both together give its area. */
export class DimensionsSerializer extends SizeSerializer {
  serialize(listing: ListingRecord, value: unknown) {
    const unit = firstOf(listing, this.fieldName)?.unit || 'm'
    write(listing, this.fieldName, [{ value, unit }])
    const [x, y] = [firstOf(listing, '$.sizes.floorX'), firstOf(listing, '$.sizes.floorY')]
    if (!isFilled(x?.value) || !isFilled(y?.value)) return
    const { unit: areaUnit = 'sqm', ...area } = firstOf(listing, '$.sizes.floorArea') ?? {}
    write(listing, '$.sizes.floorArea', [{ ...area, value: areaOf(x!, y!, areaUnit), unit: areaUnit }])
  }
}

export class FloorareaSerializer extends Serializer {
  deserialize(listing: ListingRecord) {
    return this.fieldName ? formatFloorArea(firstOf(listing, this.fieldName)) : undefined
  }

  serialize(listing: ListingRecord, value: unknown) {
    write(listing, this.fieldName, [formatFloorArea(String(value ?? ''))])
  }
}

/** Thai floors are measured in square metres. */
export class ThaiFloorareaSerializer extends SizeSerializer {
  serialize(listing: ListingRecord, value: unknown) {
    write(listing, this.fieldName, [{ value, unit: 'sqm' }])
  }
}
