import { LongList } from '@vimble/list/LongList'
import { observer } from 'mobx-react-lite'
import { Keyboard } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ListItem } from './ListItem'
import { DEFAULT_SELECT_ALL_CODE, keyExtractor, type MultiselectItem } from './MultiselectItem'

export interface MultiselectListProps {
  data: readonly MultiselectItem[]
  selectedCodes: readonly string[]
  /** Replaces the check against `selectedCodes`. */
  getIsItemSelected?: (item: MultiselectItem) => boolean
  getItemDisplayName?: (item: MultiselectItem) => string
  onItemPress?: (item: MultiselectItem) => void
  /** View ID of the rows. */
  id?: string
  /** Shows a dash in the "select all" row. */
  isPartiallySelected?: boolean
  /** Leaves space below the last row, for example for a floating button. */
  shouldIncludeBottomInset?: boolean
}

export const onScrollBeginDrag = () => Keyboard.dismiss()

/** Long list of selectable rows with a "select all" row at the top. Fills its parent. */
export const MultiselectList = observer(
  ({
    data,
    selectedCodes,
    getIsItemSelected,
    getItemDisplayName,
    onItemPress,
    id = 'multi-select-list',
    isPartiallySelected = false,
    shouldIncludeBottomInset = true
  }: MultiselectListProps) => {
    const { bottom } = useSafeAreaInsets()
    const selected = new Set(selectedCodes)
    const markOf = (item: MultiselectItem) => {
      const isSelected = getIsItemSelected ? getIsItemSelected(item) : selected.has(item.code)
      return isSelected && isPartiallySelected && item.code === DEFAULT_SELECT_ALL_CODE ? 'indeterminate' : isSelected
    }
    return (
      <LongList
        data={data}
        extraData={selected}
        keyExtractor={keyExtractor}
        renderItem={({ item }) => (
          <ListItem
            id={id}
            item={item}
            isSelected={markOf(item)}
            getItemDisplayName={getItemDisplayName}
            onPress={onItemPress}
            divider={item.code === DEFAULT_SELECT_ALL_CODE}
          />
        )}
        keyboardShouldPersistTaps="handled"
        // Otherwise, the list would stay at the found row after a search, far below the first one.
        maintainVisibleContentPosition={{ disabled: true }}
        bounces={false}
        showsVerticalScrollIndicator={false}
        onScrollBeginDrag={onScrollBeginDrag}
        contentContainerStyle={shouldIncludeBottomInset && { paddingBottom: 2 * bottom + 90 }}
      />
    )
  }
)
