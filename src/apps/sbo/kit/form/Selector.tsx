import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { translate } from '../../base/texts/translate'
import { Icon } from '../icons/Icon'
import { Touchable } from '../press/Touchable'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

export interface SelectorProps {
  displayText?: string
  displayTextStyle?: StyleProp<TextStyle>
  /** Shows an arrow at the end. If false, shows a magnifier at the start. */
  isDropDown?: boolean
  hideIcon?: boolean
  error?: boolean
  disabled?: boolean
  onPress: () => void
  /** Name of the field for screen readers. */
  label?: string
  style?: StyleProp<ViewStyle>
}

/** Shows a field's value. A press opens the options. */
export const Selector = ({
  displayText = translate('any'),
  displayTextStyle,
  isDropDown = true,
  hideIcon = false,
  error = false,
  disabled = false,
  onPress,
  label,
  style
}: SelectorProps) => (
  <Touchable
    aria-label={label && `${label} ${displayText}`}
    disabled={disabled}
    onPress={() => onPress()}
    style={[styles.box, error && styles.error, disabled && styles.disabled, style]}
  >
    {!isDropDown && !hideIcon ? <Icon iconName="search" style={styles.search} /> : null}
    <Text numberOfLines={1} style={[styles.text, displayTextStyle]}>
      {displayText}
    </Text>
    {isDropDown && !hideIcon ? <Icon iconName="chevron_down" style={styles.arrow} /> : null}
  </Touchable>
)

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.borderColor
  },
  error: { borderColor: Colors.error },
  disabled: { backgroundColor: Colors.disabledBackground },
  search: { fontSize: 20, color: Colors.badgeGray },
  text: { ...Fonts.weight300_16, flex: 1, color: Colors.text },
  arrow: { fontSize: 14, color: Colors.visibility2nd }
})
