import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

/** A passage of a text that has a look, a text or a press of its own. */
export interface ParsePattern {
  pattern: RegExp
  style?: StyleProp<TextStyle>
  /** Gives what is shown in the place of a match. */
  renderText?: (match: string, groups: RegExpExecArray) => ReactNode
  onPress?: (match: string) => void
  onLongPress?: (match: string) => void
}
