import { BlurView } from 'expo-blur'
import { StyleSheet, type ViewProps } from 'react-native'
import type { CarouselBase } from './createCarouselBase'

/**
 * Creates a component that blurs the pages behind a pagination part. The part has to clip the blur to its own corners.
 */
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
