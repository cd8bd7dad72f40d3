export interface ValidationResponse {
  hasError: boolean
  /** The rule that failed. */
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
