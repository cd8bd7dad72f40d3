import type { GlyphProps } from '@vimble/icon/Glyph'
import { Image } from 'expo-image'

interface ToolPictureProps extends GlyphProps {
  source: number
}

const ToolPicture = ({ source, width = 60, height = 60, testID }: ToolPictureProps) => (
  <Image source={source} testID={testID} aria-hidden style={{ width, height }} />
)

export const toolsProjectInsights = (props: GlyphProps) => (
  <ToolPicture {...props} source={require('./pictures/toolsProjectInsights.svg')} />
)

export const toolsScoutvale = (props: GlyphProps) => (
  <ToolPicture {...props} source={require('./pictures/toolsScoutvale.svg')} />
)

export const toolsUnitInsights = (props: GlyphProps) => (
  <ToolPicture {...props} source={require('./pictures/toolsUnitInsights.svg')} />
)
