import type { Ref } from 'react'
import { Platform, Text, type TextProps } from 'react-native'
import { useAnnouncement } from './useAnnouncement'

type LiveTextProps = TextProps & { ref?: Ref<Text> }

/** A text with `aria-live`, which React Native ignores. The role "status" marks a value that agents change. */
function LiveText({ 'aria-live': live, ...rest }: LiveTextProps) {
  const words = rest['aria-label'] ?? rest.accessibilityLabel ?? rest.children
  useAnnouncement([live !== 'off' && words], rest.role === 'status')
  return <Text accessibilityLiveRegion={live === 'off' ? 'none' : live} {...rest} />
}

/** Returns the component that renders a text. Only a few texts are live. */
export const textFor = (props: TextProps) => (Platform.OS !== 'web' && props['aria-live'] ? LiveText : Text)
