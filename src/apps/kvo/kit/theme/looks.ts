import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

/** A style for whatever kind of element a screen gives it to. */
export type Look = ViewStyle & TextStyle & ImageStyle

export const looks = <K extends string>(styles: Record<K, Look>) => StyleSheet.create(styles) as Record<K, Look>
