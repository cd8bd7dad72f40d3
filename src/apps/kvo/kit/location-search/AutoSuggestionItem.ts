export interface SuggestedLocation {
  objectId?: string
  displayText?: string
  objectType?: string
  displayDescription?: string
  displayType?: string
}

/** Place selected in a search. Properties that the search didn't return are undefined. */
export class AutoSuggestionItem implements SuggestedLocation {
  objectId?: string
  displayText?: string
  objectType?: string
  displayDescription?: string
  displayType?: string

  constructor({ objectId, displayText, objectType, displayDescription, displayType }: SuggestedLocation) {
    Object.assign(this, { objectId, displayText, objectType, displayDescription, displayType })
  }
}
