import { SupportedLocales } from '../../base/constants/build'
import type { AppState } from '../AppState'
import { GeoHierarchyReferenceData } from './GeoHierarchyReferenceData'
import { ListingReferenceData } from './ListingReferenceData'
import type { ReferenceItem, ReferenceOption } from './ReferenceOption'

/** Code lists with the optional entry "Unspecified". */
export const NA_CODES = [
  'furnishing',
  'sellerResidency',
  'floorLevels',
  'airConditioningOptions',
  'leaseTerms',
  'facing',
  'sellerEthnic'
]

const unspecified: Record<string, string> = { [SupportedLocales.En]: 'Unspecified', [SupportedLocales.Th]: 'ไม่ระบุ' }

/** Looks up labels and options for listing fields, regions and districts in the tables stored on the phone. */
export class ReferenceData {
  private readonly listing = new ListingReferenceData()
  private readonly geo = new GeoHierarchyReferenceData()

  constructor(readonly appStateStore: Pick<AppState, 'locale'>) {}

  getRegions = () => this.geo.getRegions()
  getDistricts = (regionCode?: string, withAreas?: boolean) => this.geo.getDistricts(regionCode, withAreas)
  getDistrict = (code: string) => this.geo.getDistrict(code)
  getAreas = (districtCode: string) => this.geo.getAreas(districtCode)
  getArea = (code: string) => this.geo.getArea(code)

  getReferenceDataLabel = (key: string) => this.listing.getReferenceDataLabel(key)
  getAllReferenceDataChildrenByQuery = (query: string) => this.listing.getAllReferenceDataChildrenByQuery(query)

  /** Returns the entries below the key. With `withNA`, the lists in `NA_CODES` end with "Unspecified". */
  async getAllReferenceDataChildrenFor(key: string, withNA = false, depth?: number): Promise<ReferenceOption[]> {
    const options = await this.listing.getAllReferenceDataChildrenFor(key, depth)
    if (!withNA || !NA_CODES.some(name => key.includes(name))) return options
    return [...options, { code: 'NA', description: unspecified[this.appStateStore.locale] ?? '' }]
  }

  getListingReferenceData = () => this.listing.getListingReferences()

  async getEstates(): Promise<ReferenceItem[]> {
    const { estates } = await this.listing.getListingReferences()
    if (!estates) throw new Error('Could not getEstates')
    return estates
  }
}
