import type { ScrollViewProps } from 'react-native'
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller'

export interface KeyboardScrollViewProps extends ScrollViewProps {
  /** How much of what follows the field in use stays above the keyboard with it. */
  bottomOffset?: number
}

/** Scrolls by itself so that the keyboard never covers the field in use. */
export const KeyboardScrollView = (props: KeyboardScrollViewProps) => <KeyboardAwareScrollView {...props} />
