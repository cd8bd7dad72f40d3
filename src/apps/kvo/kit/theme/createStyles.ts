import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

export type AnyStyle = ViewStyle & TextStyle & ImageStyle

export const createStyles = <K extends string>(styles: Record<K, AnyStyle>) =>
  StyleSheet.create(styles) as Record<K, AnyStyle>
