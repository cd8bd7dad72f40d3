import { landSubTypes } from './locationConstants'
import type { Draft, FormerAnswers } from './sections/FormerAnswers'

/** Whether a listing shows only roughly where it is, unless the agent says otherwise. */
export const isMaskedByItself = (draft: Pick<Draft, 'projectCategoryTypeCode' | 'propertySubType'>): boolean =>
  draft.projectCategoryTypeCode === 'C' || landSubTypes.includes(draft.propertySubType ?? '')

/**
 * The owner may have asked for a mask, wherever the home is and whatever it was taken for meanwhile. One that land has by
 * itself goes with the land.
 */
export function keepChosenMask(former: FormerAnswers, draft: Draft, change: () => void): void {
  if (!isMaskedByItself(draft)) former.leave(draft, [])
  else if (draft.maskedLocation) {
    draft.maskedLocation = undefined
    former.giveBack(draft, [], ['maskedLocation'])
    draft.maskedLocation ||= undefined
  }
  const isChosen = draft.maskedLocation
  change()
  if (isChosen) draft.maskedLocation = true
  else if (isMaskedByItself(draft)) draft.maskedLocation ??= true
}
