import { escapeRegExp } from '@core/texts/escapeRegExp'
import { Text } from '@vimble/packages/listing-overview'
import { StyleSheet } from 'react-native'

/** Shows a text, and highlights all matches of the query. */
export function HighlightedText({ text, query }: { text: string; query: string }) {
  const trimmedQuery = query.trim()
  // With a capturing group, `split` also returns the matches, as every second piece.
  const pieces = trimmedQuery ? text.split(new RegExp(`(${escapeRegExp(trimmedQuery)})`, 'gi')) : [text]
  return (
    <Text typography="body/s" numberOfLines={1} style={styles.text}>
      {pieces.map((piece, index) =>
        index % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no other key
          <Text key={index} typography="label/s" color="text/focus/primary">
            {piece}
          </Text>
        ) : (
          piece
        )
      )}
    </Text>
  )
}

const styles = StyleSheet.create({ text: { flexShrink: 1 } })
