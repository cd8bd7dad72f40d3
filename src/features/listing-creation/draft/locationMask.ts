import { landSubTypes } from './locationConstants'
import type { Draft, FormerAnswers } from './sections/FormerAnswers'

/** Whether a listing hides its exact location by default. */
export const isMaskedByItself = (draft: Pick<Draft, 'projectCategoryTypeCode' | 'propertySubType'>): boolean =>
  draft.projectCategoryTypeCode === 'C' || landSubTypes.includes(draft.propertySubType ?? '')

/**
 * Keeps a location hidden that the agent has hidden, because the owner may have asked for that, whatever the building
 * and the property type. What land hides by default is shown again once it is no longer land.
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
