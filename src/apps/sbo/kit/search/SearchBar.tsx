import { StyleSheet, View } from 'react-native'
import { Button } from '../button/Button'
import { Icon } from '../icons/Icon'
import { MenuButton } from '../menu/MenuButton'
import { Touchable } from '../press/Touchable'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { SEARCH_BAR_HEIGHT } from '../styles/measures'
import { Text } from '../text/Text'

interface SearchBarProps {
  text?: string | null
  placeholder: string
  /** Describes the search to screen readers. */
  label?: string
  onPress: () => void
  clearLabel: string
  onClear: () => void
  filterLabel: string
  filterCount: number
  onPressFilter: () => void
  testIds?: { search: string; clear: string; filter: string }
}

/** Bar above a list, with the menu button, the current search and the filter button. */
export const SearchBar = ({
  text,
  placeholder,
  label,
  onPress,
  clearLabel,
  onClear,
  filterLabel,
  filterCount,
  onPressFilter,
  testIds
}: SearchBarProps) => (
  <View style={styles.bar}>
    <MenuButton />
    <View style={styles.field}>
      <Touchable
        testID={testIds?.search}
        aria-label={text ? label : undefined}
        onPress={onPress}
        style={[styles.search, !text && styles.centred]}
      >
        {text ? null : <Icon iconName="search" style={styles.searchIcon} />}
        <Text numberOfLines={1} style={[styles.text, !text && styles.placeholder]}>
          {text || placeholder}
        </Text>
      </Touchable>
      {text ? (
        <Button
          testID={testIds?.clear}
          aria-label={clearLabel}
          iconStart="close"
          onPress={onClear}
          style={styles.button}
        />
      ) : null}
    </View>
    <View>
      <Button
        testID={testIds?.filter}
        aria-label={filterLabel}
        iconStart="filters"
        iconStyle={styles.icon}
        onPress={onPressFilter}
        style={styles.button}
      />
      {filterCount ? (
        <View aria-hidden style={styles.badge}>
          <Text style={styles.count}>{filterCount}</Text>
        </View>
      ) : null}
    </View>
  </View>
)

const styles = StyleSheet.create({
  bar: { height: SEARCH_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  field: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.lightBorderColor,
    backgroundColor: Colors.background01
  },
  search: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  centred: { justifyContent: 'center' },
  searchIcon: { fontSize: 20, color: Colors.placeholder },
  text: { ...Fonts.weight300_16, flexShrink: 1, color: Colors.text },
  placeholder: { color: Colors.placeholder },
  // Centre the button, because it is taller than the field.
  button: { alignSelf: 'center', width: 48, height: 48, borderRadius: 24, paddingHorizontal: 0 },
  icon: { fontSize: 24 },
  badge: {
    position: 'absolute',
    top: 4,
    right: 2,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    paddingHorizontal: 4,
    backgroundColor: Colors.primaryBrandingColor,
    pointerEvents: 'none'
  },
  count: { ...Fonts.weight500_10, color: Colors.white }
})
