import { Text } from '@vimble/packages/kelvaro'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Touchable } from '../../kit/press/Touchable'

interface TextButtonProps {
  id?: string
  title: string
  disabled?: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** Text button for secondary actions, such as "Forgot password?". */
export const TextButton = ({ id, title, disabled, onPress, style }: TextButtonProps) => (
  <Touchable id={id} disabled={disabled} withThrottle onPress={onPress} style={[styles.button, style]}>
    <Text typography="label/s" color={disabled ? 'text/inactive/primary' : 'text/error/primary'}>
      {title}
    </Text>
  </Touchable>
)

const styles = StyleSheet.create({ button: { minHeight: 44, justifyContent: 'center' } })
