import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'

/**
 * For what scrolls below bars that lie over it: a browser that brings a control into sight for keys keeps it out of the
 * room that the content leaves for them.
 */
export function clearOfBars(content: StyleProp<ViewStyle>) {
  const { paddingTop, paddingBottom } = StyleSheet.flatten(content) ?? {}
  return inBrowser({ scrollPaddingTop: paddingTop, scrollPaddingBottom: paddingBottom })
}
