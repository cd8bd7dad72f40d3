import { findAll } from './findAll'
import { Highlighted, type HighlightedProps } from './Highlighted'

interface CustomHighlightedTextProps extends HighlightedProps {
  /** Text that the agent searched for. */
  value: string
  /** Only matches the start of words. */
  prefix?: boolean
}

/** Text with each searched word highlighted. */
export const CustomHighlightedText = ({ value, prefix = false, ...rest }: CustomHighlightedTextProps) => (
  <Highlighted {...rest} chunks={findAll({ textToHighlight: rest.text, searchWords: value.split(' '), prefix })} />
)
