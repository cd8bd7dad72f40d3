import { StyleSheet, View } from 'react-native'
import { LocationFormatter } from '../../../base/formats/LocationFormatter'
import { getPrice } from '../../../base/listing-labels/listingLabels'
import { featuredQuotesOf } from '../../../base/quotes/bulkQuotes'
import { getFeaturedOrAdCreditLabel, getListingOrAdCreditLabel } from '../../../base/quotes/creditLabels'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Listing } from '../../../stores/listings/Listing'
import { useUser } from '../../../stores/user/useUser'

const { addressTitle, address, addressLite } = LocationFormatter

/** Cost of one listing in a bulk upgrade. */
export function UpgradeRow({ listing, duration }: { listing: Listing; duration: number }) {
  const isCreditFlattening = useUser().user?.featureToggle?.isCreditFlattening
  const featuredOrAd = getFeaturedOrAdCreditLabel(isCreditFlattening)
  const { feature, standard } = featuredQuotesOf(listing, duration)
  const { cost = 0, discountPercentage: discount } = feature ?? {}
  const full = feature?.originalCost ?? cost ?? 0
  const credits = (count: number) => translate('featured_credit_template', { cost: count, featuredOrAd })

  const { location } = listing
  const lines = [
    addressTitle(location),
    address(location?.address),
    addressLite(location),
    // The price tells units in the same building apart.
    getPrice(listing)
  ].filter(Boolean)
  return (
    <View style={styles.row}>
      <View style={styles.place}>
        {lines.map((line, index) => (
          <Text key={line} numberOfLines={1} style={index === 0 ? styles.title : styles.text}>
            {line}
          </Text>
        ))}
      </View>
      <View style={styles.costs}>
        <Text style={styles.cost}>{credits(discount ? full : (cost ?? 0))}</Text>
        {discount ? (
          <>
            <Text style={styles.text}>{translate('upgrade_x_discount', { discount })}</Text>
            <Text style={styles.text}>{`(-${credits(full - (cost ?? 0))})`}</Text>
          </>
        ) : null}
        {standard ? (
          <Text style={styles.cost}>
            {translate('listing_balance_template', {
              count: standard.cost ?? 0,
              listingOrAd: getListingOrAdCreditLabel(isCreditFlattening)
            })}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: Colors.divider },
  place: { flex: 1, gap: 4 },
  costs: { alignItems: 'flex-end', gap: 4 },
  title: { ...Fonts.weight500_16, color: Colors.text },
  text: { ...Fonts.weight300_14, color: Colors.text02 },
  cost: { ...Fonts.weight500_14, color: Colors.text }
})
