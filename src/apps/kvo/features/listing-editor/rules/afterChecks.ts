import { formatMessageOf, messagesOf } from '../../../base/localization/messages'
import { getMinPricePerSizeValue } from '../form/limits'
import { isOnRequest } from '../record/price'
import { minFloorSizeValidation } from './minFloorSizeValidation'
import type { RuledField, RuledStep } from './RuledForm'
import { Condition } from './validation/Condition'

/** Updates other fields that depend on the result of a field's checks. Called after each run of the checks. */
export function afterChecks(step: RuledStep, record: RuledField): void {
  if (record.name === 'price') checkFloorArea(step)
  if (record.validations.some(({ is }) => is === Condition.PostalCodeRegex)) checkPostalCode(step, record)
}

/** Returns the check that caused the field's error. */
const failedCheck = ({ errors }: RuledStep, { name, validations }: RuledField) => {
  const { message, validationTag } = errors.get(name) ?? {}
  return message ? validations.find(check => check.validationTag === validationTag) : undefined
}

/** Shows an error on the floor area, too, if the price is too low for it, because either value may be wrong. */
function checkFloorArea(step: RuledStep) {
  const { listing, appStateStore } = step.editor
  const area = step.getRecord('floor_area')
  if (isOnRequest(listing) || !area?.isVisible) return
  // Don't overwrite a different error on the floor area field.
  if ((failedCheck(step, area)?.is ?? Condition.MinPricePerSize) !== Condition.MinPricePerSize) return
  const minSize = getMinPricePerSizeValue(listing.typeCode)
  const formatMessage = formatMessageOf(messagesOf(appStateStore.locale) ?? {})
  step.setError(
    'floor_area',
    minFloorSizeValidation(listing) ? '' : formatMessage({ id: 'floor_size_exceed_error' }, { minSize })
  )
}

/** If the postal code has become invalid, shows the fields for the location's details again. */
function checkPostalCode(step: RuledStep, record: RuledField) {
  const { editor } = step
  if (!editor.isPostalCodeValid || failedCheck(step, record)?.is !== Condition.PostalCodeRegex) return
  editor.isPostalCodeValid = false
  void editor.show().catch(() => {})
}
