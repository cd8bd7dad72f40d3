import type { Locale } from '../../../base/constants/build'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { textIdOr } from '../../../base/localization/messages'
import type { TextId } from '../../../base/texts/Texts'
import type { FieldPath } from '../store/paths'
import type { ValidationResponse } from './validation'

interface FailedField {
  field: FieldPath
  fieldLabel?: string
  validationError: ValidationResponse
  /** Adds thousands separators to numbers. */
  errorFormater?: boolean
}

/** Rules with the same message for all fields, unless a field has its own. */
const genericMessages: Readonly<Record<string, TextId>> = {
  required: 'error.required',
  regex: 'error.regex',
  type: 'error.type',
  min: 'error.min',
  max: 'error.max',
  minWords: 'error.minWords'
}

/** The message for a failed rule. If a validator fails without a message, the error is hidden. */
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
  const generic = genericMessages[rule] ?? 'error.required'
  return formatMessage(
    { id: textIdOr(`custom_error.${field}.${rule}`, generic) },
    {
      field: formatMessage({ id: field as string as TextId, defaultMessage: fieldLabel }),
      value: errorFormater && typeof value === 'number' ? value.toLocaleString() : String(value)
    }
  )
}
