const thaiLetters = /[\u0E01-\u0E3A\u0E40-\u0E4E]/g
const lettersInWord = 4

/** Thai has no blanks between its words, so that their number follows from that of the letters. */
export function countWords(text: string): number {
  const parts = text.trim().split(/\s+/).filter(Boolean)
  const counts = parts.map(part => Math.floor((part.match(thaiLetters)?.length ?? 0) / lettersInWord))
  return counts.reduce((all, count) => all + Math.max(1, count), 0)
}
