/*
 * Shows an image under its title at full width in a 4:3 frame, where `contain` keeps the whole
 * image visible and leaves bands if its proportions differ.
 */
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import { View } from 'react-native'

export function ImageViewer({ url, title, alt }: { url: string; title: string; alt: string }) {
  const { spacing, borderRadius } = useVimble()
  return (
    <View style={{ width: '100%', gap: spacing('x2') }}>
      <Text typography="label/s">{title}</Text>
      <Image
        source={url}
        accessibilityLabel={alt}
        contentFit="contain"
        style={{ width: '100%', aspectRatio: 4 / 3, borderRadius: borderRadius('medium') }}
      />
    </View>
  )
}
