import { Image } from '@vimble/packages/listing-creation/Image'
import { type ComponentProps, useState } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface TurnedImageProps extends Pick<ComponentProps<typeof Image>, 'source' | 'contentFit' | 'id' | 'alt'> {
  /** Clockwise rotation in degrees, a multiple of 90. */
  turn?: number
  /** Must set the size of the frame. */
  style?: StyleProp<ViewStyle>
}

/** An image that fits its frame even when rotated. */
export function TurnedImage({ turn = 0, style, ...rest }: TurnedImageProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 })
  const isAcross = turn % 180 !== 0
  const [long, high] = isAcross ? [height, width] : [width, height]
  const turned: ImageStyle = {
    position: 'absolute',
    left: (width - long) / 2,
    top: (height - high) / 2,
    width: long,
    height: high,
    transform: [{ rotate: `${turn % 360}deg` }]
  }
  return (
    <View style={[styles.frame, style]} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <Image {...rest} style={turn % 360 === 0 ? StyleSheet.absoluteFill : turned} />
    </View>
  )
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } })
