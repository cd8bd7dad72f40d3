import type { SuggestedPlace } from '../../../stores/places/SuggestedPlace'

/** The active search: either a place, with the areas that contain it, or free text. */
export type SearchPlace = Pick<SuggestedPlace, 'level1' | 'level2' | 'level3' | 'level5'> & { searchText?: string }
