/** Thai and Chinese have no spaces between words, so the number of words is estimated from the number of letters. */
const scripts = [
  { letters: /[\u0E01-\u0E3A\u0E40-\u0E4E]/g, inWord: 4 },
  { letters: /[\u3400-\u4DBF\u4E00-\u9FFF]/g, inWord: 2 }
]

export function countWords(text: string): number {
  const parts = text.trim().split(/\s+/).filter(Boolean)
  const counts = parts.map(part =>
    scripts.reduce((words, { letters, inWord }) => words + Math.floor((part.match(letters)?.length ?? 0) / inWord), 0)
  )
  return counts.reduce((all, count) => all + Math.max(1, count), 0)
}
