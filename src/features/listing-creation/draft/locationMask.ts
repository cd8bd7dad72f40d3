import { landSubTypes } from './locationConstants'
import type { Draft } from './sections/FormerAnswers'

/** Whether a listing shows only roughly where it is, unless the agent says otherwise. */
export const isMaskedByItself = (draft: Pick<Draft, 'projectCategoryTypeCode' | 'propertySubType'>): boolean =>
  draft.projectCategoryTypeCode === 'C' || landSubTypes.includes(draft.propertySubType ?? '')

/** The owner may have asked for a mask, wherever the home is. One that land has by itself goes with the land. */
export function keepChosenMask(draft: Draft, change: () => void): void {
  const { maskedLocation } = draft
  const isChosen = !isMaskedByItself(draft)
  if (maskedLocation && !isChosen) draft.maskedLocation = undefined
  change()
  if (isMaskedByItself(draft) || (isChosen && maskedLocation)) draft.maskedLocation ??= true
}
