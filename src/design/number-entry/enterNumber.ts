export interface NumberRules {
  /** Maximum length of the text, including separators. */
  maxLength?: number | undefined
  /** Allows decimals, as for areas and heights. Otherwise, they are dropped. */
  hasFraction?: boolean | undefined
}

/** The side of the caret on which a key deletes. */
export type Deletion = 'before' | 'after'

/** Adds commas as thousands separators, whatever the phone's region. */
export function groupDigits(typed: string): string {
  const [whole = '', ...fraction] = typed.split('.')
  return [whole.replace(/\B(?=(?:\d{3})+$)/g, ','), ...fraction].join('.')
}

/** If only a separator was deleted, deletes the digit next to it instead, because the separator would reappear. */
function withoutDigitBeside(text: string, formatted: string, deletion?: Deletion) {
  const gap = indexOfChange(formatted, text)
  if (!deletion || text.length !== formatted.length - 1 || formatted[gap] !== ',') return text
  const start = deletion === 'before' ? gap - 1 : gap
  return formatted.slice(0, start) + formatted.slice(start + 2)
}

/** Returns the index of the first character that differs. */
export const indexOfChange = (text: string, formatted: string): number => {
  const place = [...text].findIndex((sign, index) => sign !== formatted[index])
  return place < 0 ? text.length : place
}

/** Returns whether the only change is a decimal point typed into the number. */
export const isOnlyDecimalPoint = (text: string, formatted: string) =>
  formatted !== '' && text.includes('.') && text.replace('.', '') === formatted

/** Returns the number in a changed text, without separators. If the text is too long, returns the previous number. */
export function enterNumber(text: string, typed: string, rules: NumberRules, deletion?: Deletion): string {
  const { maxLength, hasFraction } = rules
  const formatted = groupDigits(typed)
  if (!hasFraction && isOnlyDecimalPoint(text, formatted)) return typed
  const [whole = '', ...fraction] = withoutDigitBeside(text, formatted, deletion)
    // "RM. 2,500" has a point that isn't part of the number.
    .replace(/\p{L}\./gu, '')
    .replace(/[^\d.]/g, '')
    .split('.')
  const digits = whole.replace(/^0+(?=\d)/, '')
  const entered = hasFraction && fraction.length > 0 ? `${digits || '0'}.${fraction.join('')}` : digits
  const { length } = groupDigits(entered)
  return maxLength !== undefined && length > maxLength && length > formatted.length ? typed : entered
}
