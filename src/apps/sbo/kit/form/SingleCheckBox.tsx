import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { useFeatureToggle } from '../../stores/flags/useFeatureToggle'
import { Icon } from '../icons/Icon'
import { Touchable } from '../press/Touchable'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

interface SingleCheckBoxProps {
  checked: boolean
  /** Called when the box is pressed. The caller toggles `checked`. */
  onChangeValue: () => void
  title?: string
  /** Name for screen readers if there is no title. */
  'aria-label'?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  testID?: string
}

export function SingleCheckBox({
  checked,
  onChangeValue,
  title,
  disabled = false,
  style,
  titleStyle,
  ...rest
}: SingleCheckBoxProps) {
  const { featureFlag } = useFeatureToggle()
  const accent = featureFlag?.newListingCreation ? Colors.primaryBrandingColor : Colors.visibility2nd
  const color = disabled ? Colors.secondaryLightGray : checked ? accent : Colors.badgeGray
  return (
    <Touchable
      {...rest}
      role="checkbox"
      aria-checked={checked}
      disabled={disabled}
      onPress={onChangeValue}
      style={[styles.row, style]}
    >
      <Icon iconName={checked ? 'checkbox_marked' : 'checkbox_blank_outline'} style={[styles.glyph, { color }]} />
      {title ? <Text style={[titleStyle, styles.title, disabled && styles.disabled]}>{title}</Text> : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  glyph: { fontSize: 24 },
  title: { ...Fonts.weight300_14, flexShrink: 1, marginLeft: 5, color: Colors.text },
  disabled: { color: Colors.black38 }
})
