import type { Locale } from '../../../base/constants/build'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { knownText } from '../../../base/localization/messages'
import type { TextId } from '../../../base/texts/Texts'
import type { FieldPath } from '../store/paths'
import type { ValidationResponse } from './validation'

interface FailedField {
  field: FieldPath
  fieldLabel?: string
  validationError: ValidationResponse
  /** Groups the digits of numbers. */
  errorFormater?: boolean
}

/** Rules that are worded alike for all fields; a field may have words of its own. */
const worded: Readonly<Record<string, TextId>> = {
  required: 'error.required',
  regex: 'error.regex',
  type: 'error.type',
  min: 'error.min',
  max: 'error.max',
  minWords: 'error.minWords'
}

/** What the agent reads of the rule that failed. A check of a service that says nothing hides the error. */
export function getErrorMessage(
  { field, fieldLabel, validationError, errorFormater = true }: FailedField,
  setShown: (isShown: boolean) => void,
  formatMessage: FormatMessage,
  locale: Locale
): string | undefined {
  const { validationRule: rule, value, message } = validationError
  const own = message[locale]
  if (rule === 'custom') return own
  if (rule === 'customApiValidator' || rule === 'biasValidator') {
    if (own) return formatMessage({ id: own as TextId })
    setShown(false)
    return undefined
  }
  const generic = worded[rule] ?? 'error.required'
  return formatMessage(
    { id: knownText(`custom_error.${field}.${rule}`, generic) },
    {
      field: formatMessage({ id: field as string as TextId, defaultMessage: fieldLabel }),
      value: errorFormater && typeof value === 'number' ? value.toLocaleString() : String(value)
    }
  )
}
