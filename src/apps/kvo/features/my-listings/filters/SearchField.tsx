import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Search } from '../../../kit/input/Search'
import { useTheme } from '../../../kit/theme'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'

/** So long nothing is asked for while the agent types. */
const pause = 400

/** Looks for a listing by its number, its project or its title. */
export const SearchField = observer(({ onChangeFilter }: { onChangeFilter: () => void }) => {
  const { listings } = useStore()
  const { listingStyle: look } = useTheme()
  const { formatMessage } = useLocalize()
  const { searchText } = listings
  const [text, setText] = useState(searchText)
  const asked = useRef(searchText)
  // A link, or another filter, may end the search. What is searched from here is still being typed.
  useEffect(() => {
    if (searchText !== asked.current) setText(searchText)
    asked.current = searchText
  }, [searchText])

  const search = (wanted: string) => {
    if (wanted === listings.searchText) return
    asked.current = wanted
    change(listings, { searchText: wanted, searchData: [] })
    void listings.fetchListing({ fetchNew: true })
    onChangeFilter()
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: waits for the text alone
  useEffect(() => {
    const timer = setTimeout(() => search(text.trim()), pause)
    return () => clearTimeout(timer)
  }, [text])

  return (
    <View style={look.search}>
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
