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
  /** "L" for leasehold. */
  leaseType: string
  estimatedGainsPercent: number
  estimatedGainsValue: number
  estimatedValue: number
  lastTransactionDate: string
  lastTransactionPrice: number
  /** End of the seller's stamp duty period (SSD) or, for public housing, of the minimum occupation period (MOP). */
  ssdMopDate?: string
}

export interface ProspectsResponse {
  data?: ProspectRecord[] | null
  total?: number | null
}
