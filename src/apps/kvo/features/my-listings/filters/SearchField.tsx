import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Search } from '../../../kit/input/Search'
import { useTheme } from '../../../kit/theme'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'

/** How long the agent has to stop typing before the search starts, in ms. */
const searchDelay = 400

/** Searches the listings by number, project or title. */
export const SearchField = observer(({ onChangeFilter }: { onChangeFilter: () => void }) => {
  const { listings } = useStore()
  const { listingStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { searchText } = listings
  const [text, setText] = useState(searchText)
  const lastSearch = useRef(searchText)
  // Only take over changes from outside, such as a link that ends the search: the agent may still be typing.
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
