import { cutBy } from '@vimble/text/cutBy'
import { Highlighted, type HighlightedProps } from './Highlighted'
import { typedPattern } from './passages'

interface HighlightedTextProps extends HighlightedProps {
  /** What the agent searched for, as one piece without its spaces. */
  value: string
  /** Stands out in the place of the value; a plain text is found letter by letter. */
  regex?: RegExp | string
}

/** A text in which a number, an address or whatever else was searched for stands out. */
export function HighlightedText({ value, regex, ...rest }: HighlightedTextProps) {
  const pattern = regex instanceof RegExp ? regex : typedPattern(regex || value.replace(/\s/g, ''))
  return <Highlighted {...rest} chunks={cutBy(pattern, rest.text)} />
}
