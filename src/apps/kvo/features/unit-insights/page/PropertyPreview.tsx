/*
 * Lays out a square photo beside a heading and whatever lines the caller passes as children. A
 * thumbnail fills the square and may be cropped, while the fallback image is fitted whole inside
 * it.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface PropertyPreviewProps {
  name?: string
  thumbnail?: string
  /** Shown if there is no thumbnail. */
  fallbackImage: number | ''
  /** Lines of the address. */
  children: ReactNode
}

/**
 * The source is picked with `||`, so any falsy thumbnail gives way to the fallback. If both are
 * falsy, the image gets no source and only the surface's background shows.
 */
export function PropertyPreview({ name, thumbnail, fallbackImage, children }: PropertyPreviewProps) {
  const { spacing } = useVimble()
  return (
    <View {...injectViewId('property-preview')} style={[styles.row, { gap: spacing('x3') }]}>
      <Surface backgroundColor="fill/neutral/primary" borderRadius="medium" style={styles.photo}>
        <Image
          source={thumbnail || fallbackImage || undefined}
          contentFit={thumbnail ? 'cover' : 'contain'}
          style={StyleSheet.absoluteFill}
        />
      </Surface>
      <View style={[styles.texts, { gap: spacing('x1') }]}>
        <Text role="heading" typography="label/m">
          {name}
        </Text>
        {children}
      </View>
    </View>
  )
}

/**
 * Clipping the photo keeps the absolutely positioned image inside the rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  photo: { width: 88, height: 88, overflow: 'hidden' },
  texts: { flex: 1, justifyContent: 'center' }
})
