import type { Ref } from 'react'
import { Platform, Text, type TextProps } from 'react-native'
import { useAnnouncement } from './useAnnouncement'

type LiveTextProps = TextProps & { ref?: Ref<Text> }

/**
 * Text whose changes are announced on phones, where React Native ignores `aria-live`. With the role "status", the
 * initial text isn't announced.
 */
function LiveText({ 'aria-live': live, ...rest }: LiveTextProps) {
  const text = rest['aria-label'] ?? rest.accessibilityLabel ?? rest.children
  useAnnouncement([live !== 'off' && text], rest.role === 'status')
  return <Text accessibilityLiveRegion={live === 'off' ? 'none' : live} {...rest} />
}

/**
 * Returns the component that renders a text: on phones, `LiveText` for texts with `aria-live`, otherwise React Native's
 * own.
 */
export const textFor = (props: TextProps) => (Platform.OS !== 'web' && props['aria-live'] ? LiveText : Text)
