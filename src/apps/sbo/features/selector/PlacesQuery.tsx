import { useApolloClient } from '@apollo/client/react'
import { StyleSheet } from 'react-native'
import { usePages } from '../../base/requests/usePages'
import { ResultList } from '../../kit/lists/ResultList'
import { Touchable } from '../../kit/press/Touchable'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'
import { BuildingSuggestionError } from './BuildingSuggestionError'
import { PLACES_QUERY } from './PLACES_QUERY'
import { PlaceLevelKeys } from './PlaceLevelKeys'
import { type PlaceField, selectorRowListingType, selectorRowSubtitle, selectorRowTitle } from './placeRows'
import type { PlaceRecord } from './records'

interface PlacesQueryProps {
  searchText: string
  type: PlaceField
  /** Limits the search to places in this area. */
  locationLevel1?: string | null
  onPressItem: (place: PlaceRecord) => void
  /** Called when the agent can't find a building, and wants to add it. */
  onUpdateText: () => void
}

const levels = {
  buildingName: PlaceLevelKeys.BUILDING_LEVEL,
  district: PlaceLevelKeys.DISTRICT_LEVEL,
  area: PlaceLevelKeys.AREA_LEVEL
}

/** A list of buildings, districts or areas. */
export function PlacesQuery({ searchText, type, locationLevel1, onPressItem, onUpdateText }: PlacesQueryProps) {
  const client = useApolloClient()
  const list = usePages(JSON.stringify([searchText, type, locationLevel1]), async page => {
    const variables = { searchText, level: levels[type], level1Id: locationLevel1, page }
    const { data } = await client.query({ query: PLACES_QUERY, variables })
    return data?.places
  })
  return (
    <ResultList
      {...list}
      keyOf={({ level1, level2, level5, postCode }) => [level1?.id, level2?.id, level5?.id, postCode].join()}
      renderRow={place => (
        <Touchable onPress={() => onPressItem(place)} style={styles.row}>
          <Text numberOfLines={1} style={styles.title}>
            {selectorRowTitle(type, place)}
          </Text>
          <Text numberOfLines={1} style={styles.subtitle}>
            {selectorRowListingType(type, place)}
            {selectorRowSubtitle(type, place)}
          </Text>
        </Touchable>
      )}
      whenEmpty={
        type === 'buildingName' ? <BuildingSuggestionError searchText={searchText} onPress={onUpdateText} /> : null
      }
    />
  )
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', minHeight: 56, paddingHorizontal: 16, paddingVertical: 8 },
  title: { ...Fonts.weight500_16, color: Colors.text },
  subtitle: { ...Fonts.weight300_14, color: Colors.suggestionSubtitle }
})
