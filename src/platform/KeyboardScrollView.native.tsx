import type { Ref } from 'react'
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller'
import type { KeyboardScrollViewProps } from './KeyboardScrollViewProps'

/** Scrolls by itself so that the keyboard never covers the field in use. */
export const KeyboardScrollView = ({ ref, ...rest }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView {...rest} ref={ref as Ref<KeyboardAwareScrollViewRef>} />
)
