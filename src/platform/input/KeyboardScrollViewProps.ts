import type { Ref } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

export interface KeyboardScrollViewProps extends ScrollViewProps {
  /** Space between the focused field and the keyboard. */
  bottomOffset?: number
  /** Keeps the scroll position when the keyboard closes, instead of restoring the earlier one. */
  disableScrollOnKeyboardHide?: boolean
  ref?: Ref<ScrollView>
}
