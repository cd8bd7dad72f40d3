/*
 * Draws a checkbox as a single glyph inside a touchable. `getIconName` picks the glyph from the
 * type and the state, and a press only calls `onPress`, so the tick changes when the parent passes
 * a new `isChecked`. The types are also attached as `Checkbox.types`.
 */
import { injectViewId } from '@platform/react/injectViewId'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable, type TouchableProps } from '../press/Touchable'
import { useTheme } from '../theme'
import { CheckboxType, getIconName } from './CheckboxType'

export interface CheckboxProps {
  /**
   * View ID of the icon. The touchable gets it with a suffix: `alerts` gives `alerts-cta`.
   */
  id?: string
  isChecked?: boolean
  type?: CheckboxType
  onPress?: TouchableProps['onPress']
  disabled?: boolean
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
  /**
   * Applies in both states, but the style for a ticked box comes later and wins where they
   * overlap.
   */
  iconStyle?: StyleProp<TextStyle>
  /** Replaces the theme's style for a ticked box. */
  activeIconStyle?: StyleProp<TextStyle>
}

function BaseCheckbox({
  id,
  isChecked = false,
  type = CheckboxType.Circle,
  onPress,
  disabled = false,
  accessibilityLabel,
  style,
  iconStyle,
  activeIconStyle
}: CheckboxProps) {
  const { checkbox: styles } = useTheme()
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChecked}
      accessibilityLabel={accessibilityLabel}
      id={id && `${id}-cta`}
      disabled={disabled}
      style={[styles.container, style]}
      onPress={onPress}
    >
      <IconDorvelle
        {...injectViewId(id)}
        name={getIconName(type, isChecked)}
        style={[styles.icon, iconStyle, isChecked && (activeIconStyle ?? styles.activeIcon)]}
      />
    </Touchable>
  )
}

/** Controlled checkbox. */
export const Checkbox = Object.assign(BaseCheckbox, { displayName: 'Checkbox', types: CheckboxType })
