/*
 * Stacks an optional picture, a heading and a text in a centred column, with no state or action of
 * its own. Other view props go to the outer container, whose centring the caller's `style` can
 * override.
 */
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'

export interface EmptyStateProps extends Omit<ViewProps, 'children'> {
  /**
   * Without it, the picture is left out together with its bottom margin, so no gap remains above
   * the title.
   */
  imageSource?: number | string
  title: string
  /** Text that can end in a link. */
  body?: ReactNode
}

/** Image, title and text for a screen or list without content. */
export function EmptyState({ imageSource, title, body, style, ...rest }: EmptyStateProps) {
  const { spacing } = useVimble()
  return (
    <View {...rest} style={[styles.container, style]}>
      {imageSource ? (
        <Surface borderRadius="medium" style={[styles.picture, { marginBottom: spacing('x4') }]}>
          <Image source={imageSource} contentFit="contain" style={StyleSheet.absoluteFill} />
        </Surface>
      ) : null}
      <View style={[styles.texts, { gap: spacing('x2') }]}>
        <Text role="heading" typography="label/l" numberOfLines={2} style={styles.text}>
          {title}
        </Text>
        <Text typography="body/xs" color="text/active/secondary" style={styles.text}>
          {body}
        </Text>
      </View>
    </View>
  )
}

/**
 * The image fills `picture` absolutely and adds no height, so the aspect ratio has to supply it:
 * 328 wide gives 192 high, and 164 wide gives 96.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  picture: { width: '100%', maxWidth: 328, maxHeight: 192, aspectRatio: 328 / 192, overflow: 'hidden' },
  texts: { width: '100%', maxWidth: 328 },
  text: { textAlign: 'center' }
})
