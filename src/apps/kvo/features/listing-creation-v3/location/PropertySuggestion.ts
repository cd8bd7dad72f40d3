/** A building or a project that the search proposes. */
export interface PropertySuggestion {
  /** Its id in the project database. */
  objectId: string
  objectType: string
  displayText: string
  displayDescription: string
  /** "CONDO", "HDB", "LANDED" or "COMMERCIAL". */
  propertyTypeGroup: string
}
