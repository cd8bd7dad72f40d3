import { useNavigation } from '@react-navigation/native'
import { webProps } from '@vimble/foundation/webProps'
import { Text } from '@vimble/packages/listing-overview'
import { SearchField } from '@vimble/packages/listing-overview/SearchField'
import { useAtom, useAtomValue } from 'jotai'
import { StyleSheet, View } from 'react-native'
import type { ListingOverviewNavigation } from '../routes'
import { listingPagesAtom, selectedLocationAtom } from '../state/listAtoms'
import { useLocalize } from '../texts/useLocalize'

/** Opens the location search, and shows the selected location with its number of listings. */
export function ListHeader() {
  const { formatMessage } = useLocalize()
  const { navigate } = useNavigation<ListingOverviewNavigation>()
  const [selectedLocation, selectLocation] = useAtom(selectedLocationAtom)
  const { total } = useAtomValue(listingPagesAtom)
  const location = selectedLocation?.displayText ?? ''
  const placeholder = formatMessage({ id: 'search_screen.placeholder' })
  const title = location
    ? formatMessage({ id: 'listing.header.listings_in' }, { location })
    : formatMessage({ id: 'listing.header.all_listings' })

  return (
    <View style={styles.column}>
      <SearchField currentLength={location.length}>
        <SearchField.InputLayout testID="performance-search-entry" onPress={() => navigate('Search')}>
          <SearchField.InputLayout.Input
            aria-label={placeholder}
            editable={false}
            pointerEvents="none"
            placeholder={placeholder}
            value={location}
            style={styles.entry}
          />
          <SearchField.InputLayout.ClearButton
            aria-label={formatMessage({ id: 'search_screen.show_all' })}
            testID="performance-clear-location"
            onPress={() => selectLocation(null)}
          />
        </SearchField.InputLayout>
      </SearchField>
      <View>
        <Text typography="label/l" role="heading">
          {title}
        </Text>
        <Text typography="body/xs" color="text/active/secondary" testID="performance-count">
          {total !== undefined &&
            formatMessage(
              { id: total === 1 ? 'listing.header.showing_result' : 'listing.header.showing_results' },
              { count: total }
            )}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 16, padding: 16 },
  // Only browsers need `textOverflow`, because phones truncate long texts automatically.
  entry: { paddingEnd: 16, ...webProps({ textOverflow: 'ellipsis' }) }
})
