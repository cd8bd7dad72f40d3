import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

/** Style for any kind of element. */
export type Look = ViewStyle & TextStyle & ImageStyle

export const looks = <K extends string>(styles: Record<K, Look>) => StyleSheet.create(styles) as Record<K, Look>
