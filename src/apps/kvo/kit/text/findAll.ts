import { everyMatch, typedPattern } from './passages'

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

/** Cuts a text into what was searched for and what stands between. */
export const findAll = ({ textToHighlight, searchWords, prefix }: Search): Chunk[] =>
  cutBy(typedPattern(searchWords, prefix), textToHighlight)
