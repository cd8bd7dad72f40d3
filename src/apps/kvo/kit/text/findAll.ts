import { type Chunk, splitByPattern } from '@vimble/text/splitByPattern'
import { typedPattern } from './passages'

interface Search {
  textToHighlight: string
  searchWords: string[]
  /** Only matches the start of words. */
  prefix?: boolean
}

/** Splits a text into the matches and the parts between them. */
export const findAll = ({ textToHighlight, searchWords, prefix }: Search): Chunk[] =>
  splitByPattern(typedPattern(searchWords, prefix), textToHighlight)
