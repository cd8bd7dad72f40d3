import { useVimble } from '@vimble/packages/core'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { drawLayers } from './drawLayers'

interface IllustrationProps {
  width: number
  height: number
  /** Pairs of a colour and an SVG path, from back to front. */
  layers: readonly (readonly [ColorToken, string])[]
  style?: StyleProp<ViewStyle>
}

/** A picture in the theme's colours. Its height follows from its width, unless the style sets it. */
export function Illustration({ width, height, layers, style }: IllustrationProps) {
  const { color } = useVimble()
  return (
    <View style={[{ aspectRatio: width / height }, style]}>
      {drawLayers(
        layers.map(([token, path]) => ({ path, fill: color(token) })),
        `0 0 ${width} ${height}`
      )}
    </View>
  )
}
