import Animated, { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import type { Foundation } from '../foundation/createFoundation'
import type { ColorToken } from '../theme/tokenPaths'
import type { TextProps } from './createText'

export interface BlendedTextProps extends Omit<TextProps, 'color'> {
  /** From 0 for the first colour to 1 for the second. */
  progress: SharedValue<number>
  colors: [ColorToken, ColorToken]
}

/** Creates a text that fades from one colour to another on the UI thread. */
export function createBlendedText({ useVimble, Text }: Foundation) {
  const AnimatedText = Animated.createAnimatedComponent(Text)

  return function BlendedText({ progress, colors, style, ...rest }: BlendedTextProps) {
    const { color } = useVimble()
    const ends = colors.map(token => color(token))
    const blended = useAnimatedStyle(() => ({ color: interpolateColor(progress.value, [0, 1], ends) }))
    return <AnimatedText {...rest} style={[style, blended]} />
  }
}
