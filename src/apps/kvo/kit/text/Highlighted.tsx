import { Text } from '@vimble/packages/kelvaro'
import type { Chunk } from '@vimble/text/splitByPattern'
import type { ColorToken, TypographyToken } from '@vimble/theme/tokenPaths'

export interface HighlightedProps {
  text: string
  baseStyle?: TypographyToken
  baseColor?: ColorToken
  highlightedStyle?: TypographyToken
  highlightedColor?: ColorToken
  numberOfLines?: number
}

/** Text with some chunks highlighted. */
export const Highlighted = ({
  text,
  chunks,
  baseStyle,
  baseColor,
  highlightedStyle,
  highlightedColor,
  numberOfLines
}: HighlightedProps & { chunks: Chunk[] }) => (
  <Text typography={baseStyle} color={baseColor} numberOfLines={numberOfLines}>
    {chunks.map(({ start, end, highlight }) =>
      highlight ? (
        <Text key={start} typography={highlightedStyle} color={highlightedColor}>
          {text.slice(start, end)}
        </Text>
      ) : (
        text.slice(start, end)
      )
    )}
  </Text>
)
