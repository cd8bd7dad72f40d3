/** A home whose owner may sell. */
export interface ProspectRecord {
  id: string
  projectName?: string
  unstructuredAddress?: string
  buildingNumber?: string
  floorNumber?: string
  unitNumber?: string
  /** "HDB", "CONDO" or "LANDED". */
  propertySubtype: string
  bedrooms: number
  bathrooms: number
  areaSqft?: number
  /** L: leasehold. */
  leaseType: string
  estimatedGainsPercent: number
  estimatedGainsValue: number
  estimatedValue: number
  lastTransactionDate: string
  lastTransactionPrice: number
  /** Until then the owner pays stamp duty, or has to live there. */
  ssdMopDate?: string
}

export interface ProspectsAnswer {
  data?: ProspectRecord[] | null
  total?: number | null
}
