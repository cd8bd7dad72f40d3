import type { FloorPlanRecord, ListingRecord } from '../record/ListingRecord'

/**
 * Returns the project's floor plans that match the listing's number of bedrooms and bathrooms. Numbers that a floor
 * plan lacks are ignored.
 */
export function filterOurLibraryFloorPlan(
  { sizes }: ListingRecord,
  plans: ReadonlyMap<number, FloorPlanRecord>
): ReadonlyMap<number, FloorPlanRecord> {
  if (!sizes) return new Map()
  const bedrooms = countOf(sizes.bedrooms)
  const bathrooms = countOf(sizes.bathrooms)
  const fits = ({ bed, bath }: FloorPlanRecord) => {
    if ((!bed && !bath) || (!bedrooms && !bathrooms)) return true
    if (!bed) return bath === bathrooms
    if (!bath) return bed === bedrooms
    return bed === bedrooms && bath === bathrooms
  }
  return new Map([...plans].filter(([, plan]) => fits(plan)))
}

/** Returns the number of bedrooms or bathrooms, or 0 if it is missing. */
const countOf = (rooms: { value?: number | string | null } | null | undefined) => Number(rooms?.value) || 0
