import { replaceQuotes } from '@core/texts/replaceQuotes'
import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation, useRoute } from '@react-navigation/native'
import type { LocationSuggestion } from '@service/sf2/LocationSuggestion'
import { LongList } from '@vimble/list/LongList'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SCOUTVALE_SEARCH_SCREEN } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { SearchInput } from '../../../kit/input/SearchInput'
import { Loader } from '../../../kit/Loader'
import { CommonAutoCompleteSearchLocation } from '../../../kit/location-search/CommonAutoCompleteSearchLocation'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { NoResults } from '../../../kit/message/NoResults'
import { useStore } from '../../../stores/StoreProvider'

/** How long to wait for further typing before a search, in ms. */
const searchDelay = 400

const keyOf = ({ objectType, objectId }: LocationSuggestion, index: number) => `${objectType}-${objectId}-${index}`

/** Search for the place in which to find prospects. */
export const ScoutvaleSearchScreen = observer(() => {
  const { scoutvaleStore } = useStore()
  const { initialValue = '' } = useRoute<ScreenRoute<typeof SCOUTVALE_SEARCH_SCREEN>>().params ?? {}
  const navigation = useNavigation<ScreenNavigation>()
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const [text, setText] = useState(initialValue)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const { autoCompleteData, hasSearched, searchFetchInfo } = scoutvaleStore
  const { isLoading, loadingMore, error, retry } = searchFetchInfo

  useEffect(() => {
    scoutvaleStore.resetSearch()
    if (initialValue) void scoutvaleStore.loadInitialAutocompleteSuggestions(initialValue)
    return () => clearTimeout(timer.current)
  }, [scoutvaleStore, initialValue])

  const type = (typed: string) => {
    setText(typed)
    clearTimeout(timer.current)
    const query = typed.trim()
    if (!query) return scoutvaleStore.resetSearch()
    timer.current = setTimeout(() => {
      scoutvaleStore.resetSearch()
      void scoutvaleStore.loadInitialAutocompleteSuggestions(query)
    }, searchDelay)
  }
  const choose = (place: LocationSuggestion) => {
    scoutvaleStore.setSelectedLocation(place)
    navigation.goBack()
  }
  const failure = error ? (
    <LoadFailure testID="scoutvale-search-failure" text="scoutvale.search.failure" onRetry={() => void retry?.()} />
  ) : null

  return (
    <Surface
      {...injectViewId('scoutvale-search')}
      backgroundColor="fill/neutral/secondary"
      style={[styles.page, { gap: spacing('x8') }]}
    >
      <View style={{ padding: spacing('x4'), paddingBottom: 0 }}>
        <SearchInput
          id="scoutvale-search-input"
          placeholder={formatMessage({ id: 'scoutvale.search.placeholder' })}
          value={text}
          onChangeText={typed => type(replaceQuotes(typed))}
        />
      </View>
      {autoCompleteData.length > 0 ? (
        <LongList
          {...injectViewId('scoutvale-search-list')}
          data={autoCompleteData}
          extraData={text}
          keyExtractor={keyOf}
          renderItem={({ item }) => (
            <CommonAutoCompleteSearchLocation isOneLine searchText={text} item={item} onPress={() => choose(item)} />
          )}
          keyboardShouldPersistTaps="handled"
          onEndReachedThreshold={0.5}
          onEndReached={() => {
            // After a failure, wait for the agent to retry.
            if (!error) void scoutvaleStore.loadMoreAutocompleteSuggestions(scoutvaleStore.searchQuery)
          }}
          ListFooterComponent={loadingMore ? <Loader style={styles.more} /> : failure}
        />
      ) : (
        <View style={styles.empty}>
          {isLoading ? <Loader id="scoutvale-search-loading" /> : failure}
          {hasSearched && !isLoading && !error ? <NoResults /> : null}
        </View>
      )}
    </Surface>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  more: { paddingVertical: 16 },
  empty: { flex: 1, justifyContent: 'center' }
})
