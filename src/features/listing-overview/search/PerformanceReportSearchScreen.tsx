import { replaceQuotes } from '@core/texts/replaceQuotes'
import { useNavigation } from '@react-navigation/native'
import { LongList } from '@vimble/list/LongList'
import { Spinner, Surface, Text } from '@vimble/packages/listing-overview'
import { Button } from '@vimble/packages/listing-overview/Button'
import { SearchField } from '@vimble/packages/listing-overview/SearchField'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { PagesFoot } from '../PagesFoot'
import type { ListingOverviewNavigation } from '../routes'
import { selectedLocationAtom } from '../state/listAtoms'
import { fetchMoreLocationsAtom, keyOfLocation, locationPagesAtom, locationQueryAtom } from '../state/searchAtoms'
import { useLocalize } from '../texts/useLocalize'
import { VimbleHeader } from '../VimbleHeader'
import { LocationResult } from './LocationResult'

/** Lets the agent search for a location to filter the list by. */
export function PerformanceReportSearchScreen() {
  const { formatMessage } = useLocalize()
  const { goBack } = useNavigation<ListingOverviewNavigation>()
  const { bottom } = useSafeAreaInsets()
  const [query, setQuery] = useAtom(locationQueryAtom)
  const pages = useAtomValue(locationPagesAtom)
  const fetchMore = useSetAtom(fetchMoreLocationsAtom)
  const selectLocation = useSetAtom(selectedLocationAtom)
  const placeholder = formatMessage({ id: 'search_screen.input_placeholder' })

  // Start the next search with an empty field.
  useEffect(() => () => setQuery(''), [setQuery])

  const emptyStates = {
    loading: <Spinner style={styles.message} />,
    success: (
      <Text typography="body/s" style={styles.message}>
        {formatMessage({ id: 'search_screen.no_results' })}
      </Text>
    ),
    failure: (
      <View style={styles.message}>
        <Text typography="body/s" role="alert" style={styles.text}>
          {formatMessage({ id: 'search_screen.failed' })}
        </Text>
        <Button small type="secondary" onPress={fetchMore}>
          <Button.Text>{formatMessage({ id: 'error.retry' })}</Button.Text>
        </Button>
      </View>
    )
  }

  return (
    <Surface backgroundColor="fill/neutral/primary" style={styles.screen} testID="performance-search">
      <VimbleHeader title={formatMessage({ id: 'search_screen.title' })} onBack={goBack} />
      <SearchField currentLength={query.length} style={styles.field}>
        <SearchField.InputLayout>
          <SearchField.InputLayout.Input
            autoFocus
            autoCorrect={false}
            maxLength={100}
            enterKeyHint="search"
            aria-label={placeholder}
            placeholder={placeholder}
            testID="performance-search-field"
            value={query}
            onChangeText={text => setQuery(replaceQuotes(text))}
          />
          <SearchField.InputLayout.ClearButton onPress={() => setQuery('')} />
        </SearchField.InputLayout>
      </SearchField>
      <View style={styles.screen}>
        <LongList
          maintainVisibleContentPosition={{ disabled: true }}
          data={pages?.items ?? []}
          extraData={query}
          keyExtractor={keyOfLocation}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <LocationResult
              item={item}
              query={query}
              onPress={location => {
                selectLocation(location)
                goBack()
              }}
            />
          )}
          ListEmptyComponent={pages && emptyStates[pages.status]}
          ListFooterComponent={pages && pages.items.length > 0 ? <PagesFoot {...pages} onRetry={fetchMore} /> : null}
          contentContainerStyle={{ paddingBottom: bottom }}
          onEndReached={() => pages?.status === 'success' && fetchMore()}
        />
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  field: { padding: 16 },
  message: { alignItems: 'center', gap: 12, padding: 32, textAlign: 'center' },
  text: { textAlign: 'center' }
})
