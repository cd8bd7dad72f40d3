import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { TextId } from '../../base/texts/Texts'
import { Text, type TextProps } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'
import type { PackOffer } from './InAppPurchaseStore'

/** The price of a pack, its tax and the total. The service sends the amounts already formatted. */
export function CheckoutSection({ catalogue }: { catalogue: PackOffer | null }) {
  const { buyAdCredits: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { adCredit = 0, subTotal = 0, tax = 0, grandTotal = 0 } = catalogue?.mobileBff ?? {}
  const line = (id: TextId, amount: number | string, type: TextProps['type'] = Text.types.Caption) => (
    <View style={styles.line}>
      <Text type={type}>{formatMessage({ id })}</Text>
      <Text type={type}>{amount}</Text>
    </View>
  )
  return (
    <View {...injectViewId('ad-credit-checkout')} style={styles.section}>
      <Text type={Text.types.ParaBold1}>{formatMessage({ id: 'buy_ad_credits.total_ad_credit' }, { adCredit })}</Text>
      {line('buy_ad_credits.subtotal', subTotal)}
      {line('buy_ad_credits.tax', tax)}
      <View style={styles.separator} />
      {line('buy_ad_credits.grand_total', grandTotal, Text.types.ParaBold1)}
    </View>
  )
}
