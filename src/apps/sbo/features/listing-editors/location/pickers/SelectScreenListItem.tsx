import { StyleSheet, View } from 'react-native'
import type { GlyphName } from '../../../../kit/icons/GlyphName'
import { Icon } from '../../../../kit/icons/Icon'
import { Touchable } from '../../../../kit/press/Touchable'
import { Colors } from '../../../../kit/styles/Colors'
import { Fonts } from '../../../../kit/styles/Fonts'
import { Text } from '../../../../kit/text/Text'
import { HighlightedText } from '../HighlightedText'

interface SelectScreenListItemProps {
  title: string
  subtitle?: string
  icon: GlyphName
  /** Type of the place. */
  additionalText?: string
  /** The search text, which is highlighted in the names. */
  searchText: string | null
  onPressItem: () => void
}

/** A place in the search results. */
export const SelectScreenListItem = ({
  title,
  subtitle,
  icon,
  additionalText,
  searchText,
  onPressItem
}: SelectScreenListItemProps) => (
  <Touchable onPress={onPressItem} style={styles.row}>
    <Icon iconName={icon} style={styles.icon} />
    <View style={styles.texts}>
      <Text style={styles.title}>
        <HighlightedText value={searchText} text={title} />
        {additionalText ? <Text style={styles.additional}>{` - ${additionalText}`}</Text> : null}
      </Text>
      {subtitle ? <HighlightedText value={searchText} text={subtitle} style={styles.subtitle} /> : null}
    </View>
  </Touchable>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 63,
    paddingVertical: 10,
    paddingHorizontal: 16
  },
  icon: { fontSize: 24, color: Colors.badgeGray },
  texts: { flex: 1 },
  title: { ...Fonts.weight300_16, color: Colors.text },
  additional: { ...Fonts.weight300_14, color: Colors.labelDescription },
  subtitle: { ...Fonts.weight300_14, color: Colors.suggestionSubtitle }
})
