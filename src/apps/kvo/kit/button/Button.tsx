import { injectViewId } from '@platform/react/injectViewId'
import { memo } from 'react'
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle
} from 'react-native'
import { type GlyphName, IconDorvelle } from '../icons/IconDorvelle'
import { Loader } from '../Loader'
import { ripple } from '../press/Touchable'
import { useThrottle } from '../press/useThrottle'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { ButtonSize, ButtonType } from './ButtonType'
import { splitPlacement } from './splitPlacement'

export interface ButtonIcon {
  name: GlyphName
  style?: StyleProp<TextStyle>
}

export interface ButtonProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  id?: string
  type?: ButtonType
  size?: ButtonSize
  title?: { name: string; style?: StyleProp<TextStyle> }
  icon?: ButtonIcon
  iconRight?: ButtonIcon
  style?: StyleProp<ViewStyle>
  disabled?: boolean
  /** Makes a disabled button look like a disabled primary button, whatever its type. */
  isPrimary?: boolean
  /** Shows a spinner and ignores presses. */
  isLoading?: boolean
  onPress?: (event: GestureResponderEvent) => void
  /** Ignores a press that comes too soon after the previous one. */
  withThrottle?: boolean
}

const noTitle = { name: '', style: undefined }

function ButtonBase({
  id,
  type = ButtonType.Primary,
  size = ButtonSize.Small,
  title = noTitle,
  icon,
  iconRight,
  style,
  disabled = false,
  isPrimary = false,
  isLoading = false,
  onPress,
  withThrottle = false,
  accessibilityLabel,
  ...rest
}: ButtonProps) {
  const { buttonStyle } = useTheme()
  const throttle = useThrottle()
  const styles = disabled ? buttonStyle[isPrimary ? 'primaryDisabled' : 'disabled'] : buttonStyle[type]
  const isAndroid = Platform.OS === 'android'

  const press = (event: GestureResponderEvent) => {
    if (withThrottle) throttle(() => onPress?.(event))
    else onPress?.(event)
  }
  const common = {
    role: 'button',
    accessibilityLabel,
    'aria-busy': isLoading,
    disabled: disabled || isLoading,
    onPress: press,
    ...injectViewId(id)
  } as const
  const content = (
    <>
      {icon && (
        <IconDorvelle name={icon.name} style={[styles.icon, title.name !== '' && styles.iconLeft, icon.style]} />
      )}
      {title.name !== '' && (
        <Text id={isAndroid ? 'button-name' : undefined} style={[styles.title, title.style]}>
          {title.name}
        </Text>
      )}
      {iconRight && (
        <IconDorvelle
          name={iconRight.name}
          style={[styles.icon, title.name !== '' && styles.iconRight, iconRight.style]}
        />
      )}
      {isLoading && (
        <View style={title.name !== '' && buttonStyle.common.loadingContainer}>
          <Loader color={styles.icon.color} />
        </View>
      )}
    </>
  )

  if (!isAndroid) {
    return (
      <Pressable
        {...common}
        {...rest}
        style={({ pressed }) => [
          buttonStyle.common.container,
          styles.container,
          styles[size],
          style,
          pressed && buttonStyle.common.pressed
        ]}
      >
        {content}
      </Pressable>
    )
  }
  // Ripples have square corners, so a view around the button clips them. That view gets the placement styles.
  const { placement, rest: ownStyle } = splitPlacement(style)
  return (
    <View style={[buttonStyle[type].root, placement]}>
      <Pressable
        {...common}
        android_ripple={ripple}
        style={[buttonStyle.common.container, styles.container, styles[size], buttonStyle.common.filling, ownStyle]}
      >
        {content}
      </Pressable>
    </View>
  )
}

export const Button = Object.assign(memo(ButtonBase), { types: ButtonType, sizes: ButtonSize })
