import { BlurView } from 'expo-blur'
import { StyleSheet, type ViewProps } from 'react-native'
import type { CarouselBase } from './createCarouselBase'

/** Creates a blur of the pages behind a part, which has to clip it to its own corners. */
export const createSoftBlur = ({ useCarousel }: CarouselBase) =>
  function SoftBlur({ style, ...rest }: ViewProps) {
    return (
      <BlurView
        intensity={15}
        blurMethod="dimezisBlurView"
        blurTarget={useCarousel().pages}
        {...rest}
        style={[StyleSheet.absoluteFill, style]}
      />
    )
  }
