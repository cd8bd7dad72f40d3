import { formatMessageOf, messagesOf } from '../../../base/localization/messages'
import { getMinPricePerSizeValue } from '../form/limits'
import { isOnRequest } from '../record/price'
import { minFloorSizeValidation } from './minFloorSizeValidation'
import type { RuledField, RuledStep } from './RuledForm'
import { Condition } from './validation/Condition'

/** What the checks of one field say about others. Called after each run of a field's checks. */
export function afterChecks(step: RuledStep, record: RuledField): void {
  if (record.name === 'price') checkFloorArea(step)
  if (record.validations.some(({ is }) => is === Condition.PostalCodeRegex)) checkPostalCode(step, record)
}

/** The check that has given the field its error. */
const failedCheck = ({ errors }: RuledStep, { name, validations }: RuledField) => {
  const { message, validationTag } = errors.get(name) ?? {}
  return message ? validations.find(check => check.validationTag === validationTag) : undefined
}

/** A price that does not fit the size is often a typing error in either. */
function checkFloorArea(step: RuledStep) {
  const { listing, appStateStore } = step.editor
  const area = step.getRecord('floor_area')
  if (isOnRequest(listing) || !area?.isVisible) return
  // What else is wrong with the size comes first.
  if ((failedCheck(step, area)?.is ?? Condition.MinPricePerSize) !== Condition.MinPricePerSize) return
  const minSize = getMinPricePerSizeValue(listing.typeCode)
  const say = formatMessageOf(messagesOf(appStateStore.locale) ?? {})
  step.setError(
    'floor_area',
    minFloorSizeValidation(listing) ? '' : say({ id: 'floor_size_exceed_error' }, { minSize })
  )
}

/** While the code is being changed, the agent has to describe the place again. */
function checkPostalCode(step: RuledStep, record: RuledField) {
  const { editor } = step
  if (!editor.isPostalCodeValid || failedCheck(step, record)?.is !== Condition.PostalCodeRegex) return
  editor.isPostalCodeValid = false
  void editor.show().catch(() => {})
}
