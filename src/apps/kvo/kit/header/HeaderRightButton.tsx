import type { ColorValue, LayoutChangeEvent, StyleProp, TextStyle } from 'react-native'
import { type GlyphName, IconDorvelle } from '../icons/IconDorvelle'
import { Touchable, type TouchableProps } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { useIconLabel } from './useIconLabel'

interface HeaderRightButtonProps {
  id?: string
  onPress?: TouchableProps['onPress']
  disabled?: boolean
  tintColor?: ColorValue
  /** Shown instead of the icon. */
  title?: string
  titleStyle?: StyleProp<TextStyle>
  withThrottle?: boolean
  icon?: GlyphName
  iconStyle?: StyleProp<TextStyle>
  accessibilityLabel?: string
  onContainerLayout?: (event: LayoutChangeEvent) => void
}

export function HeaderRightButton({
  id,
  onPress,
  disabled,
  tintColor,
  title,
  titleStyle,
  withThrottle,
  icon = IconDorvelle.icons.Close,
  iconStyle,
  accessibilityLabel,
  onContainerLayout
}: HeaderRightButtonProps) {
  const { backButton } = useTheme()
  const label = useIconLabel(icon)
  return (
    <Touchable
      id={id}
      accessibilityLabel={accessibilityLabel ?? (title ? undefined : label)}
      onPress={onPress}
      disabled={disabled}
      withThrottle={withThrottle}
      style={backButton.rightContainer}
      onLayout={onContainerLayout}
    >
      {title ? (
        <Text type={Text.types.Button3} style={[titleStyle, disabled && backButton.disabledRightText]}>
          {title}
        </Text>
      ) : (
        <IconDorvelle name={icon} style={[backButton.icon, tintColor && { color: tintColor }, iconStyle]} />
      )}
    </Touchable>
  )
}
