import { LongList } from '@vimble/list/LongList'
import { observer } from 'mobx-react-lite'
import { Keyboard } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ListItem } from './ListItem'
import { DEFAULT_SELECT_ALL_CODE, keyExtractor, type MultiselectItem } from './MultiselectItem'

export interface MultiselectListProps {
  data: readonly MultiselectItem[]
  selectedCodes: readonly string[]
  /** Returns whether an item is selected. Defaults to looking it up in `selectedCodes`. */
  getIsItemSelected?: (item: MultiselectItem) => boolean
  getItemDisplayName?: (item: MultiselectItem) => string
  onItemPress?: (item: MultiselectItem) => void
  /** Test ID of each row. */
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
        // Don't keep the position: after a search, the list would stay at the found row, far below the first row.
        maintainVisibleContentPosition={{ disabled: true }}
        bounces={false}
        showsVerticalScrollIndicator={false}
        onScrollBeginDrag={onScrollBeginDrag}
        contentContainerStyle={shouldIncludeBottomInset && { paddingBottom: 2 * bottom + 90 }}
      />
    )
  }
)
