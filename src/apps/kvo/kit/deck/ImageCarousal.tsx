import { useVimble } from '@vimble/packages/kelvaro'
import { Carousel } from '@vimble/packages/kelvaro/Carousel'
import { Image } from '@vimble/packages/kelvaro/Image'
import type { ImageSource } from 'expo-image'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { PageDots } from './PageDots'

interface ImageCarousalProps {
  media: readonly (ImageSource | number | string)[]
  hideMediaControllers?: boolean
}

/** Carousel of square images. */
export function ImageCarousal({ media, hideMediaControllers = false }: ImageCarousalProps) {
  const { spacing, borderRadius } = useVimble()
  const side = useWindowDimensions().width * 0.9
  if (media.length === 0) return null
  return (
    <Carousel
      data={media}
      width={side}
      swipeable={media.length > 1}
      renderItem={({ item }) => (
        <Image
          source={item}
          contentFit="scale-down"
          style={{ width: side, height: side, borderRadius: borderRadius('medium') }}
        />
      )}
      style={styles.carousel}
    >
      {!hideMediaControllers && (
        <View style={{ marginTop: spacing('x3') }}>
          <PageDots />
        </View>
      )}
    </Carousel>
  )
}

const styles = StyleSheet.create({ carousel: { alignSelf: 'center' } })
