import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { getFeaturedOrAdCreditLabel, getListingOrAdCreditLabel } from '../../../base/quotes/creditLabels'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { useUser } from '../../../stores/user/useUser'

interface CreditSectionProps {
  /** Whether this is the standard tier, which costs listing credits and never has a discount. */
  isStandard?: boolean
  disabledTextColor?: StyleProp<TextStyle>
  cost: number
  originalCost?: number | null
  discountPercentage?: number | null
}

/** Shows the price of a tier in credits. */
export function CreditSection({
  isStandard = false,
  disabledTextColor,
  cost,
  originalCost,
  discountPercentage
}: CreditSectionProps) {
  const isCreditFlattening = useUser().user?.featureToggle?.isCreditFlattening
  const featuredOrAd = getFeaturedOrAdCreditLabel(isCreditFlattening)
  const listingOrAd = getListingOrAdCreditLabel(isCreditFlattening)
  const discount = isStandard ? 0 : discountPercentage
  return (
    <View style={styles.column}>
      {discount ? <Text style={styles.badge}>{translate('upgrade_x_discount', { discount })}</Text> : null}
      <Text style={[styles.price, disabledTextColor]}>
        {isStandard
          ? translate('listing_balance_template', { count: cost, listingOrAd })
          : translate('featured_credit_template', { cost, featuredOrAd })}
      </Text>
      {discount ? (
        <Text style={styles.original}>
          {translate('featured_credit_template', { cost: originalCost ?? cost, featuredOrAd })}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: 4 },
  badge: {
    ...Fonts.weight700_12,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    textTransform: 'uppercase',
    color: Colors.white,
    backgroundColor: Colors.visibility3rd
  },
  price: { ...Fonts.weight700_16, color: Colors.text },
  original: { ...Fonts.weight300_14, color: Colors.disabledMode, textDecorationLine: 'line-through' }
})
