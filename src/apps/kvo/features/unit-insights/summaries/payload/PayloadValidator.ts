type Fields = Record<string, unknown>

const isMissing = (value: unknown) => value === null || value === undefined

/** Removes empty values from a payload. */
export const PayloadValidator = {
  cleanPayload: <T>(payload: T): T => PayloadValidator.processValue(payload) as T,

  processValue(value: unknown): unknown {
    if (Array.isArray(value)) return PayloadValidator.processArray(value)
    return typeof value === 'object' && value !== null ? PayloadValidator.processObject(value as Fields) : value
  },

  /**
   * Removes null and undefined from an array, and cleans its other elements. Keeps elements that are empty after
   * cleaning.
   */
  processArray: (list: readonly unknown[]): unknown[] =>
    list.filter(element => !isMissing(element)).map(PayloadValidator.processValue),

  processObject: (fields: Fields): Fields =>
    Object.fromEntries(
      Object.entries(fields)
        .map(([name, value]) => [name, PayloadValidator.processValue(value)] as const)
        .filter(([, value]) => PayloadValidator.hasValidData(value))
    ),

  /** Returns whether to keep a value. Only drops null, undefined, and empty arrays and objects. */
  hasValidData: (value: unknown): boolean =>
    !isMissing(value) && (typeof value !== 'object' || Object.keys(value as object).length > 0)
}
