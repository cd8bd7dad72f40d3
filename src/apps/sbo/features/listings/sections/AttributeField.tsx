import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { translate } from '../../../base/texts/translate'
import type { GlyphName } from '../../../kit/icons/GlyphName'
import { Icon } from '../../../kit/icons/Icon'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

interface AttributeFieldProps {
  label: string
  value: string
  valueIconName?: GlyphName
  /** Shows the value in the error colour. */
  error?: boolean
  /** Underlines the label to show that it has a tooltip. */
  underline?: boolean
  flexDirection?: 'row' | 'column'
  style?: StyleProp<ViewStyle>
}

/** Label and value of one of the listing's attributes. */
export const AttributeField = ({
  label,
  value,
  valueIconName,
  error = false,
  underline = false,
  flexDirection = 'column',
  style
}: AttributeFieldProps) => (
  <View style={[styles.field, { flexDirection }, style]}>
    <Text style={[styles.label, underline && styles.underlined]}>{label}</Text>
    {value === translate('scheduled') ? (
      <Text style={styles.badge}>{value.toUpperCase()}</Text>
    ) : (
      <Text numberOfLines={2} style={[styles.value, error && styles.error]}>
        {value}
        {valueIconName ? (
          <>
            {'\u00a0'}
            <Icon iconName={valueIconName} style={styles.icon} />
          </>
        ) : null}
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({
  field: { gap: 4 },
  label: { ...Fonts.weight300_14, color: Colors.labelDescription },
  underlined: { textDecorationLine: 'underline', textDecorationStyle: 'dotted' },
  value: { ...Fonts.weight500_16, flexShrink: 1, color: Colors.text },
  error: { color: Colors.error },
  icon: { fontSize: 16, color: Colors.primaryBrandingColor },
  badge: {
    ...Fonts.weight700_12,
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: Colors.justExtendedBorderColor
  }
})
