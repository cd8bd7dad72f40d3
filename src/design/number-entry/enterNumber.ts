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

/** Deletes the digit next to a separator, which can't be deleted alone. */
function withoutDigitBeside(text: string, shown: string, deletion?: Deletion) {
  const gap = indexOfChange(shown, text)
  if (!deletion || text.length !== shown.length - 1 || shown[gap] !== ',') return text
  const start = deletion === 'before' ? gap - 1 : gap
  return shown.slice(0, start) + shown.slice(start + 2)
}

/** Returns the index of the first character that differs. */
export const indexOfChange = (text: string, shown: string): number => {
  const place = [...text].findIndex((sign, index) => sign !== shown[index])
  return place < 0 ? text.length : place
}

/** Returns whether the only change is a point typed into the number. */
export const isOnlyDecimalPoint = (text: string, shown: string) =>
  shown !== '' && text.includes('.') && text.replace('.', '') === shown

/** Returns the number that a changed text stands for, without separators. A text that gets too long changes nothing. */
export function enterNumber(text: string, typed: string, rules: NumberRules, deletion?: Deletion): string {
  const { maxLength, hasFraction } = rules
  const shown = groupDigits(typed)
  if (!hasFraction && isOnlyDecimalPoint(text, shown)) return typed
  const [whole = '', ...fraction] = withoutDigitBeside(text, shown, deletion)
    // "RM. 2,500" has a point that isn't part of the number.
    .replace(/\p{L}\./gu, '')
    .replace(/[^\d.]/g, '')
    .split('.')
  const digits = whole.replace(/^0+(?=\d)/, '')
  const entered = hasFraction && fraction.length > 0 ? `${digits || '0'}.${fraction.join('')}` : digits
  const { length } = groupDigits(entered)
  return maxLength !== undefined && length > maxLength && length > shown.length ? typed : entered
}
