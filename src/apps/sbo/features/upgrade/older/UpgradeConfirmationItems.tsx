import { StyleSheet, View } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { getFeaturedOrAdCreditLabel, getListingOrAdCreditLabel } from '../../../base/quotes/creditLabels'
import type { Deduction } from '../../../base/quotes/purchaseOf'
import type { TierOption } from '../../../base/quotes/Quote'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { useUser } from '../../../stores/user/useUser'

interface ItemProps {
  title: string
  detail?: string
  price: string
}

const Item = ({ title, detail, price }: ItemProps) => (
  <View style={styles.item}>
    <View style={styles.label}>
      <Text style={styles.title}>{title}</Text>
      {detail ? <Text style={styles.text}>{detail}</Text> : null}
    </View>
    <Text style={styles.price}>{price}</Text>
  </View>
)

/** Lists the cost of the tier, and of publishing or extending the listing if necessary. */
export function UpgradeConfirmationItems({ option, deduction }: { option: TierOption; deduction: Deduction }) {
  const isCreditFlattening = useUser().user?.featureToggle?.isCreditFlattening
  const { title, productCode, productDuration, selectedPremiumPlus } = option
  const { cost, listingCost, paysForListing, quoteIds } = deduction
  const isStandard = productCode === referenceData.productCodes.standard
  const priceOfListing = translate('listing_balance_template', {
    count: listingCost,
    listingOrAd: getListingOrAdCreditLabel(isCreditFlattening)
  })
  return (
    <>
      <Item
        title={selectedPremiumPlus ? translate('premiumPlus') : title}
        // Hide the duration for a listing that comes back online for free, because it keeps its remaining days.
        detail={
          productDuration && quoteIds.length > 0 ? translate('days_template', { day: productDuration }) : undefined
        }
        price={
          isStandard
            ? priceOfListing
            : translate('featured_credit_template', {
                cost,
                featuredOrAd: getFeaturedOrAdCreditLabel(isCreditFlattening)
              })
        }
      />
      {paysForListing && !isStandard ? (
        <Item title={translate('upgrade_listing_itself')} price={priceOfListing} />
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider
  },
  label: { flexShrink: 1, gap: 4 },
  title: { ...Fonts.weight500_16, color: Colors.text },
  text: { ...Fonts.weight300_14, color: Colors.text02 },
  price: { ...Fonts.weight500_14, lineHeight: 20, color: Colors.text }
})
