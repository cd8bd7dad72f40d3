import { landSubTypes } from './locationConstants'
import type { Draft, FormerAnswers } from './sections/FormerAnswers'

/** Whether a listing hides its exact location by default. */
export const isMaskedByDefault = (draft: Pick<Draft, 'projectCategoryTypeCode' | 'propertySubType'>): boolean =>
  draft.projectCategoryTypeCode === 'C' || landSubTypes.includes(draft.propertySubType ?? '')

/**
 * Runs `change`, which may replace the building or property type, but keeps a location hidden that the agent has
 * hidden: the owner may have asked for that. What land hides by default is shown again once it is no longer land.
 */
export function keepMaskDuring(former: FormerAnswers, draft: Draft, change: () => void): void {
  if (!isMaskedByDefault(draft)) former.remember(draft, [])
  else if (draft.maskedLocation) {
    draft.maskedLocation = undefined
    former.restore(draft, [], ['maskedLocation'])
    draft.maskedLocation ||= undefined
  }
  const isChosen = draft.maskedLocation
  change()
  if (isChosen) draft.maskedLocation = true
  else if (isMaskedByDefault(draft)) draft.maskedLocation ??= true
}
