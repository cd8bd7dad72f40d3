import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

/** Style, content or press handlers for the matching parts of a text. */
export interface ParsePattern {
  pattern: RegExp
  style?: StyleProp<TextStyle>
  /** Returns the content that replaces a match. */
  renderText?: (match: string, groups: RegExpExecArray) => ReactNode
  onPress?: (match: string) => void
  onLongPress?: (match: string) => void
}
