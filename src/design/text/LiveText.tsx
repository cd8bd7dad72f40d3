import type { Ref } from 'react'
import { Platform, Text, type TextProps } from 'react-native'
import { useAnnouncement } from './useAnnouncement'

type LiveTextProps = TextProps & { ref?: Ref<Text> }

/** A text with `aria-live`, which React Native drops. With the role "status" it is a value that agents change. */
function LiveText({ 'aria-live': live, ...rest }: LiveTextProps) {
  const words = rest['aria-label'] ?? rest.accessibilityLabel ?? rest.children
  useAnnouncement([live !== 'off' && words], rest.role === 'status')
  return <Text accessibilityLiveRegion={live === 'off' ? 'none' : live} {...rest} />
}

/** What draws a text: few are live, and the others need nothing of this. */
export const textFor = (props: TextProps) => (Platform.OS !== 'web' && props['aria-live'] ? LiveText : Text)
