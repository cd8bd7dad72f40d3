import { type Chunk, cutBy } from '@vimble/text/cutBy'
import { typedPattern } from './passages'

interface Search {
  textToHighlight: string
  searchWords: string[]
  /** Only where a word begins. */
  prefix?: boolean
}

/** Cuts a text into what was searched for and what stands between. */
export const findAll = ({ textToHighlight, searchWords, prefix }: Search): Chunk[] =>
  cutBy(typedPattern(searchWords, prefix), textToHighlight)
