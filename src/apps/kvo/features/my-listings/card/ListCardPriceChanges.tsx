import { View } from 'react-native'
import { ProductTypes, UNABLE_COEXIST_WITH_ZEPHRA } from '../../../base/constants/adProducts'
import { DOWN_PRICE_LEVELS, UP_PRICE_LEVELS } from '../../../base/constants/listingCard'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getProductCharge } from '../../../stores/ad-products/charges'
import { getProductDisplayedNameId, mapAdProduct } from '../../../stores/ad-products/mapAdProduct'
import { isProductActive } from '../../../stores/ad-products/products'
import type { AdProduct, Listing } from '../../../stores/listings/Listing'

interface ListCardPriceChangeProps {
  product: AdProduct
  isPriceUp: boolean
  charges?: Listing['charges']
}

/** Row with an ad product that costs more or less than usual. */
export function ListCardPriceChange({ product, isPriceUp, charges }: ListCardPriceChangeProps) {
  const { listingCard: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { DoubleArrowDown, DoubleArrowUp } = IconDorvelle.icons
  const colorStyle = isPriceUp ? styles.priceUp : styles.priceDown
  const name = formatMessage({
    id: getProductDisplayedNameId(mapAdProduct(product.productType), getProductCharge(charges, product))
  })
  return (
    <View
      accessible
      accessibilityLabel={`${name}: ${formatMessage({ id: isPriceUp ? 'ad_product.price_up' : 'ad_product.price_down' })}`}
      style={styles.priceChange}
    >
      <IconDorvelle name={isPriceUp ? DoubleArrowUp : DoubleArrowDown} style={[styles.smallIcon, colorStyle]} />
      <Text type={Text.types.Caption} style={colorStyle}>
        {name}
      </Text>
    </View>
  )
}

/** Lists the ad products that the agent could buy now, and that cost more or less than usual. */
export function ListCardPriceChanges({ listing }: { listing: Pick<Listing, 'products' | 'pricingInfo' | 'charges'> }) {
  const { listingCard: styles } = useTheme()
  const { products = [], pricingInfo, charges } = listing
  const hasZephra = isProductActive(products, ProductTypes.Zephra)
  const changes = products.flatMap(product => {
    const { productType, isActive, isDisabled } = product
    const level = pricingInfo?.[productType]?.level
    if (!level || isActive || isDisabled || (hasZephra && UNABLE_COEXIST_WITH_ZEPHRA.includes(productType))) return []
    const isPriceUp = UP_PRICE_LEVELS.includes(level)
    return isPriceUp || DOWN_PRICE_LEVELS.includes(level) ? [{ product, isPriceUp }] : []
  })
  if (changes.length === 0) return null
  return (
    <View style={styles.tags}>
      {changes.map(change => (
        <ListCardPriceChange key={change.product.productType} {...change} charges={charges} />
      ))}
    </View>
  )
}
