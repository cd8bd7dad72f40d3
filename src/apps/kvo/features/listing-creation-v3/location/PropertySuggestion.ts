/** A building or project suggested by the search. */
export interface PropertySuggestion {
  /** ID in the project database. */
  objectId: string
  objectType: string
  displayText: string
  displayDescription: string
  /** "CONDO", "HDB" (public housing), "LANDED" (houses) or "COMMERCIAL". */
  propertyTypeGroup: string
}
