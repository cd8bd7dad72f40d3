import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { SearchInput } from '../../../kit/input/SearchInput'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'
import { SuggestionsList } from './SuggestionsList'
import { Tabs } from './Tabs'

/** Debounce delay of the search, in ms. */
const searchDelay = 400

/** Search for a listing or an enquirer, to see only their leads. */
export const LeadsSearchScreen = observer(() => {
  const { leads } = useStore()
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const { searchText } = leads

  useEffect(() => {
    const { searchData, searchOptions } = leads
    if (leads.searchText && searchData.length === 0) void leads.search({ page: 1 })
    const stop = navigation.addListener('beforeRemove', () => {
      clearTimeout(timer.current)
      // Close the search when the agent leaves the screen, unless a suggestion was selected, which changes the options.
      const { selectedListing, selectedEnquirer } = leads.searchOptions
      const hasNewSelection =
        selectedListing !== searchOptions.selectedListing || selectedEnquirer !== searchOptions.selectedEnquirer
      if (!hasNewSelection) void leads.closeSearch()
    })
    return () => {
      clearTimeout(timer.current)
      stop()
    }
  }, [leads, navigation])

  const handleChangeText = (text: string) => {
    change(leads, { searchText: text })
    clearTimeout(timer.current)
    if (text.trim()) timer.current = setTimeout(() => void leads.search({ page: 1 }), searchDelay)
    else leads.clearSuggestions()
  }
  return (
    <Surface {...injectViewId('lead-search')} backgroundColor="fill/neutral/secondary" style={styles.page}>
      <View style={{ padding: spacing('x4'), gap: spacing('x4') }}>
        <SearchInput
          id="lead-search-input"
          placeholder={formatMessage({ id: 'lead.search.bar.placeholder' })}
          value={searchText}
          onChangeText={handleChangeText}
        />
        <Tabs />
      </View>
      <SuggestionsList />
    </Surface>
  )
})

const styles = StyleSheet.create({ page: { flex: 1 } })
