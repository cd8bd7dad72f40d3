interface Coded {
  code: string
  name: string
}

interface ProjectPhoto {
  id: number
  caption?: string
  /** URLs of the picture in three sizes. */
  V150: string
  V350: string
  V550: string
}

/** A floor plan of a project. The URL contains the picture's size, such as "R550X550". */
interface ProjectFloorPlan {
  id: number
  url: string
}

export interface ProjectAddress {
  id: number
  /** The ID by which listings refer to this address. */
  external_id: string
  primary_address: boolean
  building_ids: number[]
  street_no: string
  street_name: string
  postal_code: string | number
  /** Code of the public housing town, in Singapore. */
  estate_code?: string
  country: string
  latitude: number
  longitude: number
  /** The regions that contain the address, from largest to smallest. */
  administrative_levels: { level1?: Coded; level2?: Coded; level3?: Coded }
  pointOfInterest?: unknown[]
}

interface ProjectPropertyType {
  property_group: Coded
  property_type: Coded
  property_sub_group: Coded
  code: string
}

export interface ProjectUnitType {
  name: string
  bed: number
  bath: number
  floor_area: number
  land_area?: number
  property_type: ProjectPropertyType
  media?: { floorplans?: ProjectFloorPlan[] }
}

/** A project, as returned by the project database. */
export interface ProjectDetails {
  /** The project's ID on the marketplaces. */
  property_id: number
  name: string
  /** "H" public housing, "N" condominiums and apartments, "L" landed houses. */
  property_type_group: string
  property_type_code: string
  district_code?: string
  addresses: ProjectAddress[]
  location: { lat: number; lon: number }
  buildings: { id: number; total_floors: number; total_units: number }[]
  total_units: number
  tenure: Coded
  tenure_code: string
  /** 1 for individual, 2 for strata and 3 for master titles. Only Malaysian projects have one. */
  title_code?: { code: number }
  /** 1 residential, 2 commercial, 3 industrial, 4 agricultural. */
  land_title_type?: { code: number }
  /** Any truthy value means yes. */
  bumi_discount?: boolean | number | null
  timeline: { completion_date: { year: number; month?: number } }
  completion_year?: number
  developer?: { name: string; address?: { street_name: string } }
  developer_name?: string
  derived_info: { total_floors: number; property_type: { property_type: Coded } }
  facilities: Coded[]
  media: { photos: ProjectPhoto[]; siteplans: { id: number; url: string }[] }
  unit_types: ProjectUnitType[]
}
