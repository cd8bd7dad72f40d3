import type { DistrictOption, ReferenceOption } from './ReferenceOption'
import { StoredTable } from './StoredTable'
import { ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY } from './storageKeys'

interface Area {
  k: string
  v: string
}

interface District extends Area {
  areas?: Area[]
}

type Hierarchy = Record<string, { region: string; districts?: District[] }>

const table = new StoredTable<Hierarchy>(ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY, 'Could not find any regions')

/** Looks up the market's regions, districts and areas. */
export class GeoHierarchyReferenceData {
  async getRegions(): Promise<ReferenceOption[]> {
    return Object.entries(await table.read()).map(([code, { region }]) => ({ code, description: region }))
  }

  /** Returns the districts of a region or, without `regionCode`, of all regions. */
  async getDistricts(regionCode?: string, withAreas = false): Promise<DistrictOption[]> {
    const hierarchy = await table.read()
    const found = regionCode && Object.hasOwn(hierarchy, regionCode) ? hierarchy[regionCode]?.districts : undefined
    const districts = regionCode ? found : districtsOf(hierarchy)
    if (!districts?.length) throw new Error(`Could not find any districts with region : ${regionCode ?? ''}`)
    return districts.map(each => districtOption(each, withAreas)).sort(byCode)
  }

  async getDistrict(code: string, withAreas = false): Promise<DistrictOption> {
    const district = districtsOf(await table.read()).find(({ k }) => k === code)
    if (!district) throw new Error(`Could not find any district with code : ${code}`)
    return districtOption(district, withAreas)
  }

  async getAreas(districtCode: string): Promise<ReferenceOption[]> {
    const areas = districtsOf(await table.read()).find(({ k }) => k === districtCode)?.areas
    if (!areas?.length) throw new Error(`Could not find any areas with district : ${districtCode}`)
    return areas.map(option)
  }

  async getArea(code: string): Promise<ReferenceOption> {
    const areas = districtsOf(await table.read()).flatMap(district => district.areas ?? [])
    const area = areas.find(({ k }) => k === code)
    if (!area) throw new Error(`Could not find any area with code : ${code}`)
    return option(area)
  }
}

const districtsOf = (hierarchy: Hierarchy) => Object.values(hierarchy).flatMap(({ districts }) => districts ?? [])

const option = ({ k, v }: Area): ReferenceOption => ({ code: k, description: v })

const districtOption = (district: District, withAreas: boolean): DistrictOption => ({
  ...option(district),
  ...(withAreas && { areas: (district.areas ?? []).map(option) })
})

/** Compares codes as text, so "10" comes before "9". */
const byCode = (a: ReferenceOption, b: ReferenceOption) => (a.code < b.code ? -1 : a.code > b.code ? 1 : 0)
