import { formatMessageOf, messagesOf } from '../../../base/localization/messages'
import { getMinPricePerSizeValue } from '../form/limits'
import { isOnRequest } from '../record/price'
import { minFloorSizeValidation } from './minFloorSizeValidation'
import type { RuledField, RuledStep } from './RuledForm'
import { Condition } from './validation/Condition'

/** Updates what depends on the result of a field's checks. Called after each run of them. */
export function afterChecks(step: RuledStep, record: RuledField): void {
  if (record.name === 'price') checkFloorArea(step)
  if (record.validations.some(({ is }) => is === Condition.PostalCodeRegex)) checkPostalCode(step, record)
}

/** Returns the check that caused the field's error. */
const failedCheck = ({ errors }: RuledStep, { name, validations }: RuledField) => {
  const { message, validationTag } = errors.get(name) ?? {}
  return message ? validations.find(check => check.validationTag === validationTag) : undefined
}

/** A price that doesn't match the size is often a typo in one of them, so the size shows an error, too. */
function checkFloorArea(step: RuledStep) {
  const { listing, appStateStore } = step.editor
  const area = step.getRecord('floor_area')
  if (isOnRequest(listing) || !area?.isVisible) return
  // Other errors of the size come first.
  if ((failedCheck(step, area)?.is ?? Condition.MinPricePerSize) !== Condition.MinPricePerSize) return
  const minSize = getMinPricePerSizeValue(listing.typeCode)
  const formatMessage = formatMessageOf(messagesOf(appStateStore.locale) ?? {})
  step.setError(
    'floor_area',
    minFloorSizeValidation(listing) ? '' : formatMessage({ id: 'floor_size_exceed_error' }, { minSize })
  )
}

/** While the postal code is invalid, the agent has to enter the location's details again. */
function checkPostalCode(step: RuledStep, record: RuledField) {
  const { editor } = step
  if (!editor.isPostalCodeValid || failedCheck(step, record)?.is !== Condition.PostalCodeRegex) return
  editor.isPostalCodeValid = false
  void editor.show().catch(() => {})
}
