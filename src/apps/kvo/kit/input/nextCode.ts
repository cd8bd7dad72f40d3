export const CODE_LENGTH = 6

/**
 * The code after the text of its field has changed. The boxes show no caret, so what is typed anywhere comes last;
 * a whole code, pasted or filled in, replaces what was there, and whatever follows on a whole code begins a new one.
 */
export function nextCode(code: string, text: string): string {
  const digits = text.replace(/\D/g, '')
  const grown = digits.length - code.length
  let start = 0
  while (start < code.length && code[start] === digits[start]) start += 1
  const isInserted = grown > 0 && digits.endsWith(code.slice(start))
  const inserted = isInserted ? digits.slice(start, start + grown) : digits
  const isWhole = inserted.length > 1 && digits.length === CODE_LENGTH
  if (!isInserted || isWhole) return digits.slice(0, CODE_LENGTH)
  const isNew = code.length === CODE_LENGTH || inserted.length >= CODE_LENGTH
  return (isNew ? inserted : code + inserted).slice(0, CODE_LENGTH)
}
