import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { webProps } from '../foundation/webProps'

/**
 * Keeps browsers from scrolling the focused control under a bar that lies over the content. The content's padding has
 * to leave room for the bars.
 */
export function scrollPaddingForBars(content: StyleProp<ViewStyle>) {
  const { paddingTop, paddingBottom } = StyleSheet.flatten(content) ?? {}
  return webProps({ scrollPaddingTop: paddingTop, scrollPaddingBottom: paddingBottom })
}
