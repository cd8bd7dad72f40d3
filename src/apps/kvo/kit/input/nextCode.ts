export const CODE_LENGTH = 6

/**
 * Returns the new code after the field's text has changed. The boxes show no caret, so typed digits are always
 * appended. A complete code that is pasted or filled in replaces the old one, and typing after a complete code starts a
 * new one.
 */
export function nextCode(code: string, text: string): string {
  const digits = text.replace(/\D/g, '')
  const addedLength = digits.length - code.length
  let start = 0
  while (start < code.length && code[start] === digits[start]) start += 1
  const isInserted = addedLength > 0 && digits.endsWith(code.slice(start))
  const inserted = isInserted ? digits.slice(start, start + addedLength) : digits
  const isCompleteCode = inserted.length > 1 && digits.length === CODE_LENGTH
  if (!isInserted || isCompleteCode) return digits.slice(0, CODE_LENGTH)
  const isNew = code.length === CODE_LENGTH || inserted.length >= CODE_LENGTH
  return (isNew ? inserted : code + inserted).slice(0, CODE_LENGTH)
}
