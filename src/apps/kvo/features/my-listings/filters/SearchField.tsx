import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Search } from '../../../kit/input/Search'
import { useTheme } from '../../../kit/theme'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'

/** Debounce delay of the search, in ms. */
const searchDelay = 400

/** Field for searching the listings by number, project or title. */
export const SearchField = observer(({ onChangeFilter }: { onChangeFilter: () => void }) => {
  const { listings } = useStore()
  const { listingStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { searchText } = listings
  const [text, setText] = useState(searchText)
  const lastSearch = useRef(searchText)
  // Only update the field if something else changed the search, such as a deep link, to keep what the agent is typing.
  useEffect(() => {
    if (searchText !== lastSearch.current) setText(searchText)
    lastSearch.current = searchText
  }, [searchText])

  const search = (newText: string) => {
    if (newText === listings.searchText) return
    lastSearch.current = newText
    change(listings, { searchText: newText, searchData: [] })
    void listings.fetchListing({ fetchNew: true })
    onChangeFilter()
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new text starts the timer
  useEffect(() => {
    const timer = setTimeout(() => search(text.trim()), searchDelay)
    return () => clearTimeout(timer)
  }, [text])

  return (
    <View style={styles.search}>
      <Search
        autoFocus
        value={text}
        placeholder={formatMessage({ id: 'listings.search_placeholder' })}
        onChangeText={setText}
        onCrossPress={() => {
          setText('')
          search('')
        }}
        onSubmit={() => search(text.trim())}
      />
    </View>
  )
})
