import { splitByPattern } from '@vimble/text/splitByPattern'
import { Highlighted, type HighlightedProps } from './Highlighted'
import { typedPattern } from './passages'

interface HighlightedTextProps extends HighlightedProps {
  /** Text that the agent searched for. All spaces are removed from it before matching. */
  value: string
  /** Pattern to highlight instead of `value`. Strings are matched literally. */
  regex?: RegExp | string
}

/** Text with a searched value highlighted, such as a number or an address. */
export function HighlightedText({ value, regex, ...rest }: HighlightedTextProps) {
  const pattern = regex instanceof RegExp ? regex : typedPattern(regex || value.replace(/\s/g, ''))
  return <Highlighted {...rest} chunks={splitByPattern(pattern, rest.text)} />
}
