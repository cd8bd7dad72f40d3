import { StyleSheet, View } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Listing } from '../../../stores/listings/Listing'

const { premium, premiumPlus, featured } = referenceData.productCodes
const { online, draft } = referenceData.statusCodes

const colors: Partial<Record<number, string>> = {
  [premium]: Colors.premium,
  [premiumPlus]: Colors.premium,
  [featured]: Colors.feature
}

/** Shows the listing's tier, and whether it was degraded. Drafts have no tier yet. */
export function TierTag({ listing: { status, listingProduct, isAutoUpgrade, isDegraded } }: { listing: Listing }) {
  const tier = listingProduct?.description
  if (!tier || status?.code === draft) return null
  const renews = isAutoUpgrade && status?.code === online
  const backgroundColor = colors[listingProduct?.code ?? 0] ?? Colors.standard
  return (
    <View style={styles.row}>
      <Text style={[styles.tag, { backgroundColor }]}>{renews ? translate('tier_renews', { tier }) : tier}</Text>
      {isDegraded ? <Text style={[styles.tag, styles.degraded]}>{translate('degraded')}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  tag: {
    ...Fonts.weight700_12,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white
  },
  degraded: { backgroundColor: Colors.badgeYellow }
})
