/*
 * Draws one row of the notification list from a NotificationRecord and keeps no state, so the dot
 * disappears when the parent passes a record with clicked set to true. Without an image, an icon
 * on a tinted square of the same size takes its place, which keeps the texts aligned between rows.
 * A press hands the whole record back through onPress; in the list, that is the press function of
 * useNotifications, which reports the click and opens the target.
 */
import { StyleSheet, View } from 'react-native'
import { DateFormatter } from '../../base/formats/DateFormatter'
import { translate } from '../../base/texts/translate'
import { Icon } from '../../kit/icons/Icon'
import { Image } from '../../kit/images/Image'
import { Touchable } from '../../kit/press/Touchable'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'
import type { NotificationRecord } from './toNotification'

interface NotificationItemProps {
  notification: NotificationRecord
  onPress: (notification: NotificationRecord) => void
}

/** A notification in the list. A green dot marks unopened ones. */
export function NotificationItem({ notification, onPress }: NotificationItemProps) {
  // The timestamp is in seconds while the formatter is given milliseconds, so 86400 becomes
  // 86400000; a missing or zero timestamp leaves the date empty.
  const { title, description, image, timestamp, clicked, domain } = notification
  return (
    <Touchable style={styles.row} onPress={() => onPress(notification)}>
      {image ? (
        <Image source={{ uri: image }} recyclingKey={image} contentFit="cover" style={styles.picture} />
      ) : (
        <View style={[styles.picture, styles.placeholder]}>
          <Icon iconName="notifications" style={styles.glyph} />
        </View>
      )}
      <View style={styles.content}>
        <View style={styles.line}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.date}>{timestamp ? DateFormatter.formattedDDMMMYYYY(timestamp * 1000) : ''}</Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.description}>{description}</Text>
          {clicked ? null : <View role="img" aria-label={translate('notification_unread')} style={styles.dot} />}
        </View>
        {domain ? <Text style={styles.domain}>{domain}</Text> : null}
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider,
    backgroundColor: Colors.white
  },
  picture: { width: 50, height: 50, borderRadius: 4 },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.itemSelected },
  glyph: { fontSize: 24, color: Colors.primaryBrandingColor },
  content: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Fonts.weight500_16, flex: 3, color: Colors.text },
  date: { ...Fonts.weight300_12, flex: 1, textAlign: 'right', color: Colors.text02 },
  description: { ...Fonts.weight300_14, flex: 1, lineHeight: 20, color: Colors.text02 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.secondaryLightGreen },
  domain: { ...Fonts.weight300_12, color: Colors.tintColor }
})
