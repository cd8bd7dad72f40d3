import type { PickerButtonProps as PlatformButtonProps } from '@platform/input/DateTimePickerProps'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface PickerButtonProps extends PlatformButtonProps {
  text: 'datepicker.cancel' | 'datepicker.confirm'
  style: StyleProp<ViewStyle>
  textStyle: StyleProp<TextStyle>
}

/** "Cancel" or "Confirm" button of the date picker. Both buttons have the same view ID. */
export function PickerButton({ text, isDarkModeEnabled, onPress, style, textStyle }: PickerButtonProps) {
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <Touchable
      id="date-picker-modal-confirm-cta"
      underlayColor={isDarkModeEnabled ? colors.iosButtonHighlightDark : colors.iosButtonHighlightLight}
      style={style}
      onPress={onPress}
    >
      <Text id="date-picker-modal-confirm-title" style={textStyle}>
        {formatMessage({ id: text })}
      </Text>
    </Touchable>
  )
}
