import { LongList } from '@vimble/list/LongList'
import { observer } from 'mobx-react-lite'
import { Keyboard } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ListItem } from './ListItem'
import { DEFAULT_SELECT_ALL_CODE, keyExtractor, type MultiselectItem } from './MultiselectItem'

export interface MultiselectListProps {
  data: readonly MultiselectItem[]
  selectedCodes: readonly string[]
  /** Takes the place of a look at the selected codes. */
  getIsItemSelected?: (item: MultiselectItem) => boolean
  getItemDisplayName?: (item: MultiselectItem) => string
  onItemPress?: (item: MultiselectItem) => void
  /** Names the rows for tests. */
  id?: string
  /** Shows a dash in the row that selects all. */
  isPartiallySelected?: boolean
  /** Leaves room under the last row, as for a button that floats there. */
  shouldIncludeBottomInset?: boolean
}

export const onScrollBeginDrag = () => Keyboard.dismiss()

/** A long list of rows to select, with one at its top that selects all. It fills its parent. */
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
        // After a search the list would stay with the row that was found, far below the first one.
        maintainVisibleContentPosition={{ disabled: true }}
        bounces={false}
        showsVerticalScrollIndicator={false}
        onScrollBeginDrag={onScrollBeginDrag}
        contentContainerStyle={shouldIncludeBottomInset && { paddingBottom: 2 * bottom + 90 }}
      />
    )
  }
)
