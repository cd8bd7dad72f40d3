import { injectViewId } from '@platform/react/injectViewId'
import { remoteConfiguration } from '@platform/vendors/remoteConfiguration'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { textIdOr } from '../../../base/localization/messages'
import { CountdownTicker } from '../../../kit/date/CountdownTicker'
import { DiscountTag } from '../../../kit/icons/DiscountTag'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getDiscountProducts, getProductDiscountUntil } from '../../../stores/ad-products/getDiscountProducts'
import type { Listing } from '../../../stores/listings/Listing'

type DiscountVisibilityPromptProps = Pick<Listing, 'discountEndDates' | 'charges' | 'products'>

/** Shows which ad products are discounted for the listing now. */
export function DiscountVisibilityPrompt({ discountEndDates, charges, products }: DiscountVisibilityPromptProps) {
  const { discountVisibilityPrompt: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const discounted = getDiscountProducts(charges, products)
  const [first] = discounted
  if (!first) return null
  const isSingle = discounted.length === 1
  const until = isSingle ? getProductDiscountUntil(discountEndDates, first)?.getTime() : undefined
  const hasTicker = until !== undefined && remoteConfiguration.getBoolean('ad_products_discount_ticker')
  return (
    <View {...injectViewId('discount-visibility-prompt')} style={styles.prompt}>
      <View style={styles.separator} />
      <View style={styles.row}>
        <DiscountTag />
        <Text type={Text.types.Caption} style={styles.title}>
          {isSingle
            ? formatMessage(
                { id: 'discount-visibility-prompt.single' },
                {
                  discount: first.discount,
                  productType: formatMessage({ id: textIdOr(first.labelId, 'ad_product.other') })
                }
              )
            : formatMessage({ id: 'discount-visibility-prompt.multiple' }, { count: discounted.length })}
        </Text>
        {/* In whole seconds, because the countdown restarts when the number changes. */}
        {hasTicker && <CountdownTicker until={Math.round((until - Date.now()) / 1000)} textStyle={styles.time} />}
      </View>
    </View>
  )
}
