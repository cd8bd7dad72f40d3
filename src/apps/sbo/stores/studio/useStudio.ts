import type { ReferenceEntry } from '../../base/codes/ReferenceEntry'
import { createSharedState } from '../createSharedState'

/** A unit type belongs to a property group by the parents of its parent. */
export interface UnitTypeEntry extends Omit<ReferenceEntry, 'parent'> {
  parent?: { code: number; parent?: { parent?: { code: number } | null } | null } | null
}

/** The lists that the listings' screens choose from. */
export type AppData = Record<
  | 'propertyTypes'
  | 'propertyGroupTypes'
  | 'channels'
  | 'listingProducts'
  | 'bedrooms'
  | 'propertyDirections'
  | 'conditions'
  | 'unitFeatures'
  | 'listingProductDurations'
  | 'buildingFacilities'
  | 'quoteTypes'
  | 'listingActivityGroup'
  | 'propertyCategoryTypes'
  | 'storeys'
  | 'tenures'
  | 'titleTypes'
  | 'landTitleTypes'
  | 'occupancies'
  | 'measurements'
  | 'locationIssueTypes',
  ReferenceEntry[]
> & { unitTypes: UnitTypeEntry[] }

interface Studio {
  /** Nothing when the service had no answer at the start, nor ever before. */
  appData?: AppData
  /** Reads them once more, for all screens. */
  readLists: () => Promise<AppData>
}

/** What the signed-in part has loaded at its start. */
export const [StudioProvider, useStudio] = createSharedState(({ value }: { value: Studio }) => value)
