import { selectedProps } from '@vimble/foundation/selectedProps'
import { StyleSheet, View } from 'react-native'
import { Icon } from '../../kit/icons/Icon'
import { Image } from '../../kit/images/Image'
import { Touchable } from '../../kit/press/Touchable'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'

interface SelectorRowProps<Id> {
  id: Id
  title?: string
  email?: string | null
  showAvatar?: boolean
  imageUrl?: string | null
  isSelected?: boolean
  onPressItem: (id: Id) => void
}

/** An agent or organisation to select. */
export const SelectorRow = <Id,>({
  id,
  title,
  email = '',
  showAvatar = false,
  imageUrl,
  isSelected = false,
  onPressItem
}: SelectorRowProps<Id>) => (
  <Touchable {...selectedProps(isSelected)} onPress={() => onPressItem(id)} style={styles.row}>
    {showAvatar ? (
      <View style={styles.avatar}>
        {imageUrl ? (
          <Image source={{ uri: imageUrl }} recyclingKey={imageUrl} style={styles.picture} />
        ) : (
          <Icon iconName="profile_outline" style={styles.placeholder} />
        )}
      </View>
    ) : null}
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {email ? (
        <Text numberOfLines={1} style={styles.email}>
          {email}
        </Text>
      ) : null}
    </View>
    {isSelected ? <Icon iconName="baseline_check" style={styles.check} /> : null}
  </Touchable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56, paddingHorizontal: 16 },
  avatar: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.divider,
    overflow: 'hidden'
  },
  picture: { width: '100%', height: '100%' },
  placeholder: { fontSize: 24, color: Colors.badgeGray },
  texts: { flex: 1 },
  check: { fontSize: 24, color: Colors.tintColor },
  title: { ...Fonts.weight500_16, color: Colors.text },
  email: { ...Fonts.weight300_14, color: Colors.labelDescription }
})
