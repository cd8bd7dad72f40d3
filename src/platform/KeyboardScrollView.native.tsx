import type { Ref } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller'

export interface KeyboardScrollViewProps extends ScrollViewProps {
  /** How much of what follows the field in use stays above the keyboard with it. */
  bottomOffset?: number
  /** The view stays where it is when the keyboard closes. Without it, it goes back to where it was before. */
  disableScrollOnKeyboardHide?: boolean
  ref?: Ref<ScrollView>
}

/** Scrolls by itself so that the keyboard never covers the field in use. */
export const KeyboardScrollView = ({ ref, ...rest }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView {...rest} ref={ref as Ref<KeyboardAwareScrollViewRef>} />
)
