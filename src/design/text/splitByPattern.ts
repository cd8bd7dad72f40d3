export interface Chunk {
  start: number
  /** Index after the last character. */
  end: number
  highlight: boolean
}

export const withGlobalFlag = ({ flags, source }: RegExp) =>
  new RegExp(source, flags.includes('g') ? flags : `${flags}g`)

/** Splits a text into the matches of a pattern and the parts between them. */
export function splitByPattern(pattern: RegExp, text: string): Chunk[] {
  const chunks: Chunk[] = []
  const add = (end: number, highlight: boolean) => {
    const start = chunks.at(-1)?.end ?? 0
    if (end > start) chunks.push({ start, end, highlight })
  }
  for (const match of text.matchAll(withGlobalFlag(pattern))) {
    add(match.index, false)
    add(match.index + match[0].length, true)
  }
  add(text.length, false)
  return chunks
}
