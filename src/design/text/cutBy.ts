export interface Chunk {
  start: number
  /** The first character that no longer belongs to it. */
  end: number
  highlight: boolean
}

/** The pattern, looking for more than the first match. */
export const everyMatch = ({ flags, source }: RegExp) => new RegExp(source, flags.includes('g') ? flags : `${flags}g`)

/** Cuts a text into what the pattern finds and what stands between. */
export function cutBy(pattern: RegExp, text: string): Chunk[] {
  const chunks: Chunk[] = []
  const add = (end: number, highlight: boolean) => {
    const start = chunks.at(-1)?.end ?? 0
    if (end > start) chunks.push({ start, end, highlight })
  }
  for (const match of text.matchAll(everyMatch(pattern))) {
    add(match.index, false)
    add(match.index + match[0].length, true)
  }
  add(text.length, false)
  return chunks
}
