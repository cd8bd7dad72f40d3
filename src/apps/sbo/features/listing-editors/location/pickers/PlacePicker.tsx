import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { DeepLinkHandler } from '../../../../base/links/DeepLinkHandler'
import { translate } from '../../../../base/texts/translate'
import { ResultList } from '../../../../kit/lists/ResultList'
import { RootView } from '../../../../kit/RootView'
import { Colors } from '../../../../kit/styles/Colors'
import { Fonts } from '../../../../kit/styles/Fonts'
import { Text } from '../../../../kit/text/Text'
import type { Place } from '../../../../stores/places/Suggestion'
import type { PlacesVariables } from '../../listing/placeQueries'
import { Header } from './Header'
import { SelectScreenListItem } from './SelectScreenListItem'
import { useFetchPlacesV2 } from './useFetchPlacesV2'

interface PlacePickerProps {
  /** Search variables, except for the keyword. */
  search: Omit<PlacesVariables, 'keyword'>
  /** Initial text in the search bar. */
  initialText?: string | null
  placeholder: string
  textsOf: (place: Place) => { title: string; subtitle?: string; additionalText?: string }
  sort?: (places: readonly Place[]) => readonly Place[]
  onSelect: (place: Place) => void
}

const keyOf = ({ level1, level2, level3, level5 }: Place) =>
  [level1, level2, level3, level5].map(level => level?.nanoId).join()
const unsorted = (places: readonly Place[]) => places

/** Lets the agent search for places at one level of the hierarchy, such as cities, and select one. */
export function PlacePicker({
  search,
  initialText = null,
  placeholder,
  textsOf,
  sort = unsorted,
  onSelect
}: PlacePickerProps) {
  const navigation = useNavigation()
  const [searchText, setSearchText] = useState(initialText)
  const { fetchStatus, placesData, retry } = useFetchPlacesV2({ ...search, keyword: searchText })

  const select = (place: Place) => {
    // Ignore the second of two quick presses, which would close the step below, too.
    if (!navigation.isFocused()) return
    onSelect(place)
    navigation.goBack()
  }
  return (
    <RootView enforcedBottomInset>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header placeholder={placeholder} searchText={searchText} setSearchText={setSearchText} />
      <ResultList
        items={fetchStatus.loaded ? sort(placesData) : undefined}
        error={fetchStatus.error}
        retry={retry}
        fetchMore={() => undefined}
        keyOf={keyOf}
        renderRow={place => (
          <SelectScreenListItem
            {...textsOf(place)}
            icon="map_pin"
            searchText={searchText}
            onPressItem={() => select(place)}
          />
        )}
        whenEmpty={<Text style={styles.empty}>{translate('no_place_found')}</Text>}
      />
    </RootView>
  )
}

const styles = StyleSheet.create({
  empty: { ...Fonts.weight300_16, padding: 24, textAlign: 'center', color: Colors.labelDescription }
})
