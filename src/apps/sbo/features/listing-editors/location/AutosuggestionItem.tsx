import { StyleSheet, View } from 'react-native'
import { getIconName } from '../../../base/places/getIconName'
import { Icon } from '../../../kit/icons/Icon'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Suggestion } from '../../../stores/places/Suggestion'
import { HighlightedText } from './HighlightedText'
import { getItemTextByLevel } from './rules/placeTexts'

interface AutosuggestionItemProps {
  item: Suggestion
  searchText: string
  onSelectItem: (item: Suggestion) => void
}

/** A place that the agent may mean. */
export function AutosuggestionItem({ item, searchText, onSelectItem }: AutosuggestionItemProps) {
  const texts = getItemTextByLevel(item)
  if (!texts) return null
  const { main, additional, address } = texts
  return (
    <Touchable onPress={() => onSelectItem(item)} style={styles.row}>
      <Icon
        iconName={getIconName({ level: item.level, propertyTypeCode: item.propertyType?.code })}
        style={styles.icon}
      />
      <View style={styles.column}>
        <Text style={styles.main}>
          <HighlightedText value={searchText} text={main} style={styles.main} />
          {additional ? <Text style={styles.additional}> - {additional}</Text> : null}
        </Text>
        {address ? <HighlightedText value={searchText} text={address} style={styles.address} /> : null}
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 64,
    paddingVertical: 10,
    paddingHorizontal: 16
  },
  icon: { width: 24, fontSize: 24, textAlign: 'center', color: Colors.badgeGray },
  column: { flex: 1, gap: 2 },
  main: { ...Fonts.weight300_16, color: Colors.text },
  additional: { ...Fonts.weight300_14, color: Colors.text02 },
  address: { ...Fonts.weight300_14, color: Colors.suggestionSubtitle }
})
