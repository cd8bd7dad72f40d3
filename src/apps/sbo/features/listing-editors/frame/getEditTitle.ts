import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'

/** The parts of the second step, with and without the newest flow's names. */
const sections: Partial<Record<string, [newest: TextId, older: TextId]>> = {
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

/** What a step is called that is opened by itself. */
export function getEditTitle(step: number, section?: string | null, listingCreationV3 = false): string {
  const names = step === 2 && section ? sections[section] : undefined
  const title = names ? names[listingCreationV3 ? 0 : 1] : titles[step]
  return title ? translate(title) : ''
}
