import type { LocalizedText } from '../../base/formats/localize'

export interface AgentRecord {
  /** Null for the option "all" or "none". */
  id: number | null
  avatar?: string | null
  fullName?: LocalizedText | null
  email?: string | null
  organisationId?: number | null
}

export interface OrganisationRecord {
  /** Null for "All", the first row. */
  id: number | null
  logo?: string | null
  name?: LocalizedText | null
  isAgency?: boolean | null
  isBranch?: boolean | null
}

interface Level {
  id?: string | null
  text?: LocalizedText | null
}

export interface PlaceRecord {
  latitude?: number | null
  longitude?: number | null
  address?: LocalizedText | null
  postCode?: string | number | null
  propertyType?: { code?: number | null; description?: string | null } | null
  level1?: Level | null
  level2?: Level | null
  level3?: Level | null
  level4?: Level | null
  level5?: Level | null
  buildingFacilities?: { code?: number | null }[] | null
}
