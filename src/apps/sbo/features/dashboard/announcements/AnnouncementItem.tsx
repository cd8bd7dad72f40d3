import { StyleSheet, View } from 'react-native'
import { DateFormatter } from '../../../base/formats/DateFormatter'
import { localize } from '../../../base/formats/localize'
import { openScreen } from '../../../base/navigation/openScreen'
import type { GlyphName } from '../../../kit/icons/GlyphName'
import { Icon } from '../../../kit/icons/Icon'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { AnnouncementRecord } from './ANNOUNCEMENTS_QUERY'

interface AnnouncementItemProps extends Pick<AnnouncementRecord, 'id' | 'title' | 'description' | 'postedDate'> {
  announcementIcon?: GlyphName
}

/** A row that opens an announcement. */
export const AnnouncementItem = ({ id, title, description, postedDate, announcementIcon }: AnnouncementItemProps) => (
  <Touchable onPress={() => openScreen('AnnouncementDetails', { id })} style={styles.row}>
    <View style={styles.glyph}>
      {announcementIcon ? <Icon iconName={announcementIcon} style={styles.icon} /> : null}
    </View>
    <View style={styles.column}>
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={3} style={styles.text}>
        {localize(description)}
      </Text>
      <Text style={styles.date}>{DateFormatter.formattedDDMMMYYYY(postedDate)}</Text>
    </View>
  </Touchable>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider
  },
  glyph: { width: 32 },
  icon: { fontSize: 32, color: Colors.tintColor },
  column: { flex: 1, gap: 4 },
  title: { ...Fonts.weight500_16, color: Colors.text },
  text: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text },
  date: { ...Fonts.weight300_12, color: Colors.text02 }
})
