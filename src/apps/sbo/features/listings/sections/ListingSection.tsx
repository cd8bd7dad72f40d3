import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

interface ListingSectionProps {
  title?: string
  onPressEdit?: () => void
  showEditButton?: boolean
  disabled?: boolean
  /** Adds a badge for the highest tier. */
  premiumIndicator?: boolean
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

export const ListingSection = ({
  title,
  onPressEdit,
  showEditButton = false,
  disabled = false,
  premiumIndicator = false,
  children,
  style
}: ListingSectionProps) => (
  <View style={[styles.section, style]}>
    {title ? (
      <View style={styles.row}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {premiumIndicator ? (
          <Text style={styles.badge}>{translate('overview_highest_upgrade').toUpperCase()}</Text>
        ) : null}
        {showEditButton ? (
          <Button.Outlined
            title={translate('edit')}
            aria-label={translate('edit_section', { title })}
            disabled={disabled}
            onPress={onPressEdit}
            style={styles.edit}
            textStyle={disabled ? undefined : styles.editText}
          />
        ) : null}
      </View>
    ) : null}
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: { gap: 12, padding: 16, borderTopWidth: 1, borderColor: Colors.divider },
  row: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Fonts.weight700_18, flexShrink: 1, color: Colors.text },
  badge: {
    ...Fonts.weight700_12,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: Colors.premium
  },
  edit: { minHeight: 44, marginVertical: -6, marginLeft: 'auto', paddingHorizontal: 8, borderWidth: 0 },
  editText: { color: Colors.tintColor }
})
