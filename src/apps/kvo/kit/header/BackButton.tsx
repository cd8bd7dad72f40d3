import { NavigationContext } from '@react-navigation/native'
import { type Ref, useContext } from 'react'
import type { ColorValue, LayoutChangeEvent, StyleProp, TextStyle, View } from 'react-native'
import { type GlyphName, IconDorvelle } from '../icons/IconDorvelle'
import { Touchable, type TouchableProps } from '../press/Touchable'
import { useTheme } from '../theme'
import { useIconLabel } from './useIconLabel'

export interface BackButtonProps {
  id?: string
  /** Test ID. Overrides `id`. */
  testID?: string
  /** Goes back one screen by default. */
  onPress?: TouchableProps['onPress']
  disabled?: boolean
  tintColor?: ColorValue
  icon?: GlyphName
  iconStyle?: StyleProp<TextStyle>
  accessibilityLabel?: string
  onContainerLayout?: (event: LayoutChangeEvent) => void
  ref?: Ref<View>
}

/** Button at the left of a screen's header. */
export function BackButton({
  id,
  testID,
  onPress,
  disabled,
  tintColor,
  icon = IconDorvelle.icons.BackAndroid,
  iconStyle,
  accessibilityLabel,
  onContainerLayout,
  ref
}: BackButtonProps) {
  const { backButton } = useTheme()
  const label = useIconLabel(icon)
  const navigation = useContext(NavigationContext)
  return (
    <Touchable
      ref={ref}
      id={testID || id}
      accessibilityLabel={accessibilityLabel ?? label}
      onPress={onPress ?? navigation?.goBack}
      disabled={disabled}
      style={backButton.container}
      onLayout={onContainerLayout}
    >
      <IconDorvelle name={icon} style={[backButton.icon, tintColor && { color: tintColor }, iconStyle]} />
    </Touchable>
  )
}
