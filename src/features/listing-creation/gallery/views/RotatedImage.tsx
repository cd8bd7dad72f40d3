import { Image } from '@vimble/packages/listing-creation/Image'
import { type ComponentProps, useState } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface RotatedImageProps extends Pick<ComponentProps<typeof Image>, 'source' | 'contentFit' | 'id' | 'alt'> {
  /** Clockwise rotation in degrees, a multiple of 90. */
  turn?: number
  /** Style of the frame. Has to set its width and height. */
  style?: StyleProp<ViewStyle>
}

/** An image that fits its frame even when rotated. */
export function RotatedImage({ turn = 0, style, ...rest }: RotatedImageProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 })
  const isSideways = turn % 180 !== 0
  const [imageWidth, imageHeight] = isSideways ? [height, width] : [width, height]
  const rotatedStyle: ImageStyle = {
    position: 'absolute',
    left: (width - imageWidth) / 2,
    top: (height - imageHeight) / 2,
    width: imageWidth,
    height: imageHeight,
    transform: [{ rotate: `${turn % 360}deg` }]
  }
  return (
    <View style={[styles.frame, style]} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <Image {...rest} style={turn % 360 === 0 ? StyleSheet.absoluteFill : rotatedStyle} />
    </View>
  )
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } })
