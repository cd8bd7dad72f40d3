import type { FloorPlanRecord, ListingRecord } from '../record/ListingRecord'

/** The floor plans of the project that fit the rooms of the listing, as far as both tell them. */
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

/** None and 0 are the same. */
const countOf = (rooms: { value?: number | string | null } | null | undefined) => Number(rooms?.value) || 0
