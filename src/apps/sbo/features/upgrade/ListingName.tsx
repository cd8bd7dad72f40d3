import { StyleSheet, View } from 'react-native'
import { LocationFormatter } from '../../base/formats/LocationFormatter'
import { getPrice } from '../../base/listing-labels/listingLabels'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'
import type { Listing } from '../../stores/listings/Listing'

/** Shows the listing's name before credits are spent, so that agents notice if they have picked the wrong listing. */
export function ListingName({ listing }: { listing: Listing }) {
  const { channel, propertyType, location } = listing
  const price = getPrice(listing)
  const kind = [channel?.description, propertyType?.description].filter(Boolean).join(' | ')
  const title = LocationFormatter.addressTitle(location) ?? kind
  return (
    <View style={styles.column}>
      <Text style={styles.title}>{title}</Text>
      {[LocationFormatter.address(location?.address), kind === title ? undefined : kind].map(line =>
        line ? (
          <Text key={line} numberOfLines={1} style={styles.text}>
            {line}
          </Text>
        ) : null
      )}
      {price ? <Text style={styles.price}>{price}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 4, marginBottom: 16 },
  title: { ...Fonts.weight500_16, color: Colors.text },
  text: { ...Fonts.weight300_14, color: Colors.text02 },
  price: { ...Fonts.weight500_14, color: Colors.text }
})
