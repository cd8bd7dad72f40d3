import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import type { KeyboardScrollViewProps } from '@platform/input/KeyboardScrollViewProps'
import { Keyboard, Pressable, StyleSheet } from 'react-native'

/** Scroll view for forms. A tap outside the controls closes the keyboard. */
export const KeyboardAwareScrollView = ({ children, ...rest }: KeyboardScrollViewProps) => (
  <KeyboardScrollView keyboardShouldPersistTaps="handled" disableScrollOnKeyboardHide {...rest}>
    <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.content}>
      {children}
    </Pressable>
  </KeyboardScrollView>
)

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
