import type { LocationSuggestion } from '@service/sf2/LocationSuggestion'
import { Divider, Surface } from '@vimble/packages/listing-overview'
import { Badge } from '@vimble/packages/listing-overview/Badge'
import { Pressable, StyleSheet } from 'react-native'
import { HighlightedText } from './HighlightedText'

interface LocationResultProps {
  item: LocationSuggestion
  query: string
  onPress: (item: LocationSuggestion) => void
}

/** A search result: a place and its kind. */
export const LocationResult = ({ item, query, onPress }: LocationResultProps) => (
  <Surface backgroundColor="fill/neutral/secondary">
    <Pressable role="button" testID="performance-location" style={styles.row} onPress={() => onPress(item)}>
      <HighlightedText text={item.displayText} query={query} />
      <Badge type="secondary">
        <Badge.Text>{item.displayType || item.objectType}</Badge.Text>
      </Badge>
    </Pressable>
    <Divider />
  </Surface>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16
  }
})
