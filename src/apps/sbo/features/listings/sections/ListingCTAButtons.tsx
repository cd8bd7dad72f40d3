import { StyleSheet, View } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Divider } from '../../../kit/Divider'
import { MarketImpressionAvg } from '../../../kit/market/MarketImpressionAvg'
import type { Listing } from '../../../stores/listings/Listing'
import { actionsOf, isPremiumTier } from '../actions/actionTable'

const { featured } = referenceData.productCodes

interface ListingCTAButtonsProps {
  listing: Listing
  onReAdvertisePress: () => void
  onUpgradepress: () => void
}

/** Compares the listing's impressions with its district's average, and offers actions to increase them. */
export function ListingCTAButtons({ listing, onReAdvertisePress, onUpgradepress }: ListingCTAButtonsProps) {
  if (listing.isDegraded || isPremiumTier(listing)) return null
  const tierCode = listing.listingProduct?.code
  const actions = actionsOf(listing)
  const canReadvertise = actions.includes('readvertise')
  const canUpgrade = actions.includes('upgrade')
  return (
    <View style={styles.column}>
      <MarketImpressionAvg overview listingId={listing.id} tierCode={tierCode} statusCode={listing.status?.code} />
      {canReadvertise || canUpgrade ? (
        <>
          {tierCode === featured ? <Divider /> : null}
          <View style={styles.row}>
            {canReadvertise ? (
              <Button.Outlined
                title={translate('common_readvertise')}
                onPress={onReAdvertisePress}
                style={styles.button}
              />
            ) : null}
            {canUpgrade ? (
              <Button.Contained title={translate('common_upgrade')} onPress={onUpgradepress} style={styles.button} />
            ) : null}
          </View>
        </>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 4, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 12, paddingBottom: 16 },
  button: { flex: 1 }
})
