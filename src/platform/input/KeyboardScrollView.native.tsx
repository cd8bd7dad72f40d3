import type { Ref } from 'react'
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller'
import type { KeyboardScrollViewProps } from './KeyboardScrollViewProps'

/** Scrolls so that the keyboard never covers the focused field. */
export const KeyboardScrollView = ({ ref, ...rest }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView {...rest} ref={ref as Ref<KeyboardAwareScrollViewRef>} />
)
