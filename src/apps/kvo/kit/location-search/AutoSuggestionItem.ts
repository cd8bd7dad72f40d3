export interface SuggestedLocation {
  objectId?: string
  displayText?: string
  objectType?: string
  displayDescription?: string
  displayType?: string
}

/** Place selected in a search. Unknown properties are undefined. */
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
