import { landSubTypes } from './locationConstants'
import type { Draft, FormerAnswers } from './sections/FormerAnswers'

/** Whether a listing hides its exact location by default. */
export const isMaskedByDefault = (draft: Pick<Draft, 'projectCategoryTypeCode' | 'propertySubType'>): boolean =>
  draft.projectCategoryTypeCode === 'C' || landSubTypes.includes(draft.propertySubType ?? '')

/**
 * Runs `change`, which may replace the building or the property type. If the agent has hidden the exact location, it
 * stays hidden. If it was only hidden by default, it is shown again once that default no longer applies.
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
