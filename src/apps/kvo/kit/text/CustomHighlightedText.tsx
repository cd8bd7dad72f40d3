import { findAll } from './findAll'
import { Highlighted, type HighlightedProps } from './Highlighted'

interface CustomHighlightedTextProps extends HighlightedProps {
  /** What the agent searched for. */
  value: string
  /** Only where a word begins. */
  prefix?: boolean
}

/** A text in which each word that was searched for stands out. */
export const CustomHighlightedText = ({ value, prefix = false, ...rest }: CustomHighlightedTextProps) => (
  <Highlighted {...rest} chunks={findAll({ textToHighlight: rest.text, searchWords: value.split(' '), prefix })} />
)
