export interface SuggestedLocation {
  objectId?: string
  displayText?: string
  objectType?: string
  displayDescription?: string
  displayType?: string
}

/** The place that a search has chosen; what it was not told of stays unset. */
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
