import type { SuggestedPlace } from '../../../stores/places/SuggestedPlace'

/** The active search: a place with its levels, or a text. */
export type SearchPlace = Pick<SuggestedPlace, 'level1' | 'level2' | 'level3' | 'level5'> & { searchText?: string }
