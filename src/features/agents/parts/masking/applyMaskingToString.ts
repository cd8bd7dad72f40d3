import { type Masking, type MaskingType, maskings } from './maskings'

interface Piece {
  text: string
  isMasked: boolean
}

const withoutSpaces = (text: string) => text.replace(/\s/g, '').toLowerCase()

function scan(text: string, { pattern, mask }: Masking, allowed: readonly string[]): Piece[] {
  const pieces: Piece[] = []
  let end = 0
  for (const { 0: match, index } of text.matchAll(pattern)) {
    pieces.push({ text: text.slice(end, index), isMasked: false })
    const isAllowed = allowed.some(entry => entry.includes(withoutSpaces(match)))
    pieces.push(isAllowed ? { text: match, isMasked: false } : { text: mask(match), isMasked: true })
    end = index + match.length
  }
  pieces.push({ text: text.slice(end), isMasked: false })
  return pieces.filter(piece => piece.text !== '')
}

function applyMaskingRN(text: string, allowList: readonly string[], excluded: readonly MaskingType[]): Piece[] {
  const allowed = allowList.map(withoutSpaces)
  return maskings
    .filter(({ type }) => !excluded.includes(type))
    .reduce<Piece[]>(
      (pieces, masking) => pieces.flatMap(piece => (piece.isMasked ? piece : scan(piece.text, masking, allowed))),
      [{ text: text.replace(/\r\n?/g, '\n'), isMasked: false }]
    )
}

/**
 * Masks contact details in an agent's text, so that buyers can't bypass the marketplace. For display only: a form would
 * save the asterisks.
 */
export const applyMaskingToString = (
  text: string,
  allowList: readonly string[] = [],
  excluded: readonly MaskingType[] = []
): string =>
  applyMaskingRN(text, allowList, excluded)
    .map(piece => piece.text)
    .join('')
