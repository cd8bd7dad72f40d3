export interface NumberRules {
  /** How long the text may get, with the signs between its digits. */
  maxLength?: number | undefined
  /** Areas and heights may have a fraction; elsewhere it is dropped. */
  hasFraction?: boolean | undefined
}

/** Where a key deletes from the caret. */
export type Deletion = 'before' | 'after'

/** A typed number as the agent reads it, in whichever region the phone is. */
export function groupDigits(typed: string): string {
  const [whole = '', ...fraction] = typed.split('.')
  return [whole.replace(/\B(?=(?:\d{3})+$)/g, ','), ...fraction].join('.')
}

/** A sign between digits cannot be deleted alone: the digit beside it goes. */
function withoutDigitBeside(text: string, shown: string, deletion?: Deletion) {
  const gap = placeOfChange(shown, text)
  if (!deletion || text.length !== shown.length - 1 || shown[gap] !== ',') return text
  const start = deletion === 'before' ? gap - 1 : gap
  return shown.slice(0, start) + shown.slice(start + 2)
}

/** Where the first sign differs. */
export const placeOfChange = (text: string, shown: string): number => {
  const place = [...text].findIndex((sign, index) => sign !== shown[index])
  return place < 0 ? text.length : place
}

/** Whether a point has been typed into a number, and nothing else. */
export const isPointAlone = (text: string, shown: string) =>
  shown !== '' && text.includes('.') && text.replace('.', '') === shown

/** What a changed text stands for: its digits, and a point where a fraction is kept. Too long a one changes nothing. */
export function enterNumber(text: string, typed: string, rules: NumberRules, deletion?: Deletion): string {
  const { maxLength, hasFraction } = rules
  const shown = groupDigits(typed)
  if (!hasFraction && isPointAlone(text, shown)) return typed
  const [whole = '', ...fraction] = withoutDigitBeside(text, shown, deletion)
    // "RM. 2,500" has a point that belongs to no number.
    .replace(/\p{L}\./gu, '')
    .replace(/[^\d.]/g, '')
    .split('.')
  const digits = whole.replace(/^0+(?=\d)/, '')
  const entered = hasFraction && fraction.length > 0 ? `${digits || '0'}.${fraction.join('')}` : digits
  const { length } = groupDigits(entered)
  return maxLength !== undefined && length > maxLength && length > shown.length ? typed : entered
}
