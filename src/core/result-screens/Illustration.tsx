import { useVimble } from '@vimble/packages/core'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { drawLayers } from './drawLayers'

interface IllustrationProps {
  width: number
  height: number
  /** The shapes of each colour, the lowest first. */
  layers: readonly (readonly [ColorToken, string])[]
  style?: StyleProp<ViewStyle>
}

/** A picture in the colours of the theme. Its height follows from its width unless the style sets one. */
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
