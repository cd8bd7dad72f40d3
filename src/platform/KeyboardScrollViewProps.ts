import type { Ref } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

export interface KeyboardScrollViewProps extends ScrollViewProps {
  /** How much of what follows the field in use stays above the keyboard with it. */
  bottomOffset?: number
  /** The view stays where it is when the keyboard closes. Without it, it goes back to where it was before. */
  disableScrollOnKeyboardHide?: boolean
  ref?: Ref<ScrollView>
}
