import type { ReferenceEntry } from '../../base/codes/ReferenceEntry'
import { createSharedState } from '../createSharedState'

/** A unit type. Its parents are a property type, the group of that type, and the category of that group. */
export interface UnitTypeEntry extends Omit<ReferenceEntry, 'parent'> {
  parent?: { code: number; parent?: { parent?: { code: number } | null } | null } | null
}

/** Reference lists with the options for the listing screens. */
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
  /** The reference lists. Undefined if they have never been loaded on this device. */
  appData?: AppData
  /** Reloads the reference lists, which all screens share. */
  readLists: () => Promise<AppData>
}

/** Shared state with the reference lists, such as property types and tenures, which are loaded at startup. */
export const [StudioProvider, useStudio] = createSharedState(({ value }: { value: Studio }) => value)
