export interface ValidationResponse {
  hasError: boolean
  /** Name of the failed rule. */
  validationRule: string
  value: unknown
  message: { en: string; th: string }
}

export const getValidationResponse = (
  hasError = false,
  validationRule = '',
  value: unknown = '',
  en = '',
  th = ''
): ValidationResponse => ({ hasError, validationRule, value, message: { en, th } })
