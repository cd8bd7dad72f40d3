import { typedPattern } from './passages'

interface Search {
  textToHighlight: string
  searchWords: string[]
  /** Only where a word begins. */
  prefix?: boolean
}

export interface Chunk {
  start: number
  /** The first character that no longer belongs to it. */
  end: number
  highlight: boolean
}

/** Cuts a text into what was searched for and what stands between. */
export function findAll({ textToHighlight, searchWords, prefix }: Search): Chunk[] {
  const chunks: Chunk[] = []
  const add = (end: number, highlight: boolean) => {
    const start = chunks.at(-1)?.end ?? 0
    if (end > start) chunks.push({ start, end, highlight })
  }
  for (const match of textToHighlight.matchAll(typedPattern(searchWords, prefix))) {
    add(match.index, false)
    add(match.index + match[0].length, true)
  }
  add(textToHighlight.length, false)
  return chunks
}
