import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'

/** Section titles of the second step, with and without the feature flag `listingCreationV3`. */
const sections: Partial<Record<string, [ifLatest: TextId, older: TextId]>> = {
  tenure: ['tenure_title', 'tenure_title_occupancy'],
  additionalDetail: ['additional_details', 'additional_details'],
  propertyHightlights: ['step2_unit_details', 'property_highlights_features'],
  facilities: ['facilities', 'facilities']
}

const titles: Partial<Record<number, TextId>> = {
  1: 'navigation_title_location',
  2: 'navigation_title_property_details',
  3: 'description_and_media',
  4: 'upgrade_and_review'
}

/** Returns the title of a step that was opened on its own. */
export function getEditTitle(step: number, section?: string | null, listingCreationV3 = false): string {
  const names = step === 2 && section ? sections[section] : undefined
  const title = names ? names[listingCreationV3 ? 0 : 1] : titles[step]
  return title ? translate(title) : ''
}
