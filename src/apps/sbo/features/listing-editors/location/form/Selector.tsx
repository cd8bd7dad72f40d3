import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { translate } from '../../../../base/texts/translate'
import type { GlyphName } from '../../../../kit/icons/GlyphName'
import { Icon } from '../../../../kit/icons/Icon'
import { Touchable } from '../../../../kit/press/Touchable'
import { Colors } from '../../../../kit/styles/Colors'
import { Fonts } from '../../../../kit/styles/Fonts'
import { Text } from '../../../../kit/text/Text'

export interface SelectorProps {
  disabled?: boolean
  displayText?: string
  displayTextStyle?: StyleProp<TextStyle>
  onPress: () => void
  error?: boolean
  leftIcon?: GlyphName
  rightIcon?: GlyphName
  onPressRight?: () => void
  /** Accessible label of the button on the right. */
  rightLabel?: string
  /** Accessible name of the field. */
  label?: string
}

/** Shows a place and opens the search for it. Can have another button on the right. */
export const Selector = ({
  disabled = false,
  displayText = translate('any'),
  displayTextStyle,
  onPress,
  error = false,
  leftIcon,
  rightIcon,
  onPressRight,
  rightLabel,
  label
}: SelectorProps) => (
  <View style={[styles.box, error && styles.error, disabled && styles.disabled]}>
    <Touchable
      aria-label={label && `${label} ${displayText}`}
      disabled={disabled}
      onPress={() => onPress()}
      style={styles.main}
    >
      {leftIcon ? <Icon iconName={leftIcon} style={styles.icon} /> : null}
      <Text numberOfLines={1} style={[styles.text, displayTextStyle]}>
        {displayText}
      </Text>
      {rightIcon && !onPressRight ? <Icon iconName={rightIcon} style={styles.arrow} /> : null}
    </Touchable>
    {rightIcon && onPressRight ? (
      <Touchable aria-label={rightLabel} disabled={disabled} onPress={() => onPressRight()} style={styles.right}>
        <Icon iconName={rightIcon} style={styles.icon} />
      </Touchable>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  box: { flexDirection: 'row', height: 48, borderWidth: 1, borderRadius: 4, borderColor: Colors.borderColor },
  error: { borderColor: Colors.error },
  disabled: { backgroundColor: Colors.disabledBackground },
  main: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  icon: { fontSize: 20, color: Colors.badgeGray },
  text: { ...Fonts.weight300_16, flex: 1, color: Colors.text },
  arrow: { fontSize: 14, color: Colors.visibility2nd },
  right: { width: 48, alignItems: 'center', justifyContent: 'center' }
})
