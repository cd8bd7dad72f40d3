import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { DeepLinkHandler } from '../../../base/links/DeepLinkHandler'
import { openScreen } from '../../../base/navigation/openScreen'
import { BUILDING_LEVEL, CITY_LEVEL, STATE_LEVEL, TOWNSHIP_LEVEL } from '../../../base/places/levels'
import { translate } from '../../../base/texts/translate'
import { ResultList } from '../../../kit/lists/ResultList'
import { AlertBox } from '../../../kit/message/AlertBox'
import { RootView } from '../../../kit/RootView'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import type { Suggestion } from '../../../stores/places/Suggestion'
import { REPORT_LOCATION_ISSUE } from '../routes'
import { AutosuggestionItem } from './AutosuggestionItem'
import { useFillStep } from './form/useFillStep'
import { SuggestionSearchBar } from './SuggestionSearchBar'

const sections = [
  { level: BUILDING_LEVEL, title: 'search_buildings' },
  { level: TOWNSHIP_LEVEL, title: 'search_townships' },
  { level: CITY_LEVEL, title: 'search_cities' },
  { level: STATE_LEVEL, title: 'search_states' }
] as const

type Row = { key: string; title?: string } | { key: string; place: Suggestion }

const keyOf = ({ level, level1, level2, level3, level5 }: Suggestion) =>
  [level, ...[level1, level2, level3, level5].map(each => each?.nanoId)].join()

/** Groups the places by level. */
const rowsOf = (places: readonly Suggestion[]): Row[] =>
  sections.flatMap(({ level, title }) => {
    const rows = places.filter(place => place.level === level).map(place => ({ key: keyOf(place), place }))
    return rows.length > 0 ? [{ key: title, title: translate(title) }, ...rows] : []
  })

const Report = () => (
  <View style={styles.report}>
    <AlertBox
      icon="Information"
      subtitle={translate('location_missing')}
      actionText={translate('report_missing_location')}
      actionTextPress={() => openScreen(REPORT_LOCATION_ISSUE)}
    />
  </View>
)

/** Screen on which the agent searches for the property's location. */
export function AutosuggestionSearch() {
  const navigation = useNavigation()
  const { fillFromPlace } = useFillStep()
  const creation = useListingsCreation()
  const { searchText, setSearchText, formattedSearchResult: places, debouncedQuery, clearSearchData } = creation
  const { query, foundText, isSearchLoading, isSearchLoaded, searchDataError } = creation
  const keyword = searchText.trim()

  const change = (text: string) => {
    setSearchText(text)
    // Clear "no results" and errors when the text changes, because they belong to the earlier text.
    if (!text.trim() || places.length === 0 || searchDataError) clearSearchData()
    if (text.trim()) debouncedQuery({ keyword: text.trim() })
  }
  const select = (place: Suggestion) => {
    // Ignore the second of two quick presses, which would close the step, too.
    if (!navigation.isFocused()) return
    fillFromPlace(place)
    navigation.goBack()
  }
  const isAnswered = isSearchLoaded || places.length > 0
  return (
    <RootView enforcedBottomInset>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <SuggestionSearchBar
        aria-label={translate('search_location')}
        placeholder={translate('search_location_placeholder')}
        value={searchText}
        onChangeText={change}
        onSubmitEditing={() => {
          if (!keyword) return
          debouncedQuery.cancel()
          void query({ keyword })
        }}
        onBackPress={() => navigation.isFocused() && navigation.goBack()}
        loading={isSearchLoading}
      />
      {keyword ? (
        <ResultList
          searchKey={foundText}
          items={isAnswered ? [...rowsOf(places), { key: 'report' }] : undefined}
          error={searchDataError}
          retry={() => void query({ keyword })}
          fetchMore={() => undefined}
          keyOf={({ key }) => key}
          renderRow={row => {
            if ('place' in row)
              return <AutosuggestionItem item={row.place} searchText={searchText} onSelectItem={select} />
            if (row.title)
              return (
                <Text role="heading" style={styles.header}>
                  {row.title}
                </Text>
              )
            return (
              <>
                {places.length === 0 ? <Text style={styles.hint}>{translate('no_location_found')}</Text> : null}
                <Report />
              </>
            )
          }}
        />
      ) : (
        <Text style={styles.hint}>{translate('search_location_hint')}</Text>
      )}
    </RootView>
  )
}

const styles = StyleSheet.create({
  header: { ...Fonts.weight500_14, paddingTop: 16, paddingBottom: 4, paddingHorizontal: 16, color: Colors.text02 },
  hint: { ...Fonts.weight300_16, lineHeight: 24, padding: 24, textAlign: 'center', color: Colors.text02 },
  report: { padding: 16 }
})
