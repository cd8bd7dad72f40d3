/*
 * Wraps tool pictures as components that accept glyph props. They all go through `ToolPicture`,
 * which reads just the size and test ID and passes no other glyph prop on to the image.
 */
import type { GlyphProps } from '@vimble/icon/Glyph'
import { Image } from 'expo-image'

interface ToolPictureProps extends GlyphProps {
  source: number
}

/**
 * Width and height default separately, so `width={24}` alone gives a box of 24 by 60. The picture
 * is hidden from screen readers, so any label must come from the surrounding element.
 */
const ToolPicture = ({ source, width = 60, height = 60, testID }: ToolPictureProps) => (
  <Image source={source} testID={testID} aria-hidden style={{ width, height }} />
)

/**
 * `source` follows the spread, so props can't replace the picture.
 */
export const toolsProjectInsights = (props: GlyphProps) => (
  <ToolPicture {...props} source={require('./pictures/toolsProjectInsights.svg')} />
)

export const toolsScoutvale = (props: GlyphProps) => (
  <ToolPicture {...props} source={require('./pictures/toolsScoutvale.svg')} />
)

export const toolsUnitInsights = (props: GlyphProps) => (
  <ToolPicture {...props} source={require('./pictures/toolsUnitInsights.svg')} />
)

export const toolsLexmire = (props: GlyphProps) => (
  <ToolPicture {...props} source={require('./pictures/toolsLexmire.svg')} />
)

export const toolsListingPerformance = (props: GlyphProps) => (
  <ToolPicture {...props} source={require('./pictures/toolsListingPerformance.svg')} />
)

export const toolsMarketWatch = (props: GlyphProps) => (
  <ToolPicture {...props} source={require('./pictures/toolsMarketWatch.svg')} />
)

export const toolsQuarlo = (props: GlyphProps) => (
  <ToolPicture {...props} source={require('./pictures/toolsQuarlo.svg')} />
)
