import { injectViewId } from '@platform/react/injectViewId'
import type { PricingInfo } from '@service/bff/ManagedListing'
import { View } from 'react-native'
import { ProductTypes } from '../../base/constants/adProducts'
import { useLocalize } from '../../base/contexts/useLocalize'
import { creditsText } from '../../base/formats/creditsText'
import { numberWithCommas } from '../../base/formats/numbers'
import { getDiscountPercentage, getProductCharge, getProductOriginalCharge } from '../../stores/ad-products/charges'
import { isProductNeedsAttention } from '../../stores/ad-products/isProductNeedsAttention'
import { getProductDisplayedNameId, mapAdProduct } from '../../stores/ad-products/mapAdProduct'
import { EllipseGradientGreen } from '../icons/EllipseGradientGreen'
import { EllipseGradientOrange } from '../icons/EllipseGradientOrange'
import { EllipseGradientRainbow } from '../icons/EllipseGradientRainbow'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import type { AdProduct } from './AdProduct'
import { PriceChange } from './PriceChange'
import { ProductBadge } from './ProductBadge'

interface ProductProps<P extends AdProduct> {
  id?: string
  /** Test ID of the text below the product's name, which is usually the price. */
  creditsId?: string
  product: P
  /** Text shown instead of the price. */
  description?: string
  /** Prices of the listing's products, in credits. */
  charges?: Record<string, number> | null
  chargesInfo?: Record<string, PricingInfo> | null
  /** Price levels by product type, such as "high". Each is shown as an arrow. */
  priceInfo?: Record<string, PricingInfo> | null
  productSlotCount?: Record<string, number> | null
  isInsufficientCredits?: boolean
  isPaused?: boolean
  isAuto?: boolean
  isDisabled?: boolean
  onPress?: (product: P) => void
  onDisabledProductPress?: (product: P) => void
}

const freeBoosts: readonly string[] = [ProductTypes.Boost, ProductTypes.BoostV2]

/** Tile of an ad product on a listing card. */
export function Product<P extends AdProduct>(props: ProductProps<P>) {
  const { id, creditsId, product, charges, chargesInfo, priceInfo, productSlotCount } = props
  const { isInsufficientCredits = false, isPaused = false, isAuto = false, isDisabled = false } = props
  const { productTile: styles } = useTheme()
  const { formatMessage } = useLocalize()

  const { productType, isActive } = product
  const mapped = mapAdProduct(productType)
  const charge = getProductCharge(charges, product)
  const isZephraPro = productType === ProductTypes.ZephraPro
  const slotsLeft = product.slotsLeft ?? productSlotCount?.[productType]
  const hasDiscount = getDiscountPercentage(charges, product) > 0
  const isWarning = isInsufficientCredits || isPaused || isProductNeedsAttention(product)

  const press = isDisabled ? props.onDisabledProductPress : props.onPress

  const renderCircle = () => {
    if (!isActive) return null
    const Ring = isZephraPro ? EllipseGradientRainbow : isWarning ? EllipseGradientOrange : EllipseGradientGreen
    return (
      <View style={styles.ring}>
        <Ring />
      </View>
    )
  }

  const price = () => {
    if (isPaused) return formatMessage({ id: 'ad_product.paused' })
    if (isActive) return formatMessage({ id: 'ad_product.active' })
    if (charge === undefined) return ''
    if (charge === 0) return formatMessage({ id: 'ad_product.free' })
    return creditsText(charge, formatMessage)
  }

  const renderDescription = () => {
    const type = Text.types.Caption
    if (isZephraPro && !isActive && slotsLeft === 0) {
      const isNotificationOn = product.productNotificationStatus
      return (
        <Text id={creditsId} type={type} style={[styles.description, styles.zephraProText]}>
          {formatMessage({ id: isNotificationOn ? 'zephra-pro.notifications.on' : 'zephra-pro.notify_me' })}
        </Text>
      )
    }
    const description = props.description || price()
    const fullPrice =
      isActive || isPaused || isDisabled || !hasDiscount
        ? null
        : getProductOriginalCharge(charges, product, chargesInfo)
    return (
      <Text
        id={creditsId}
        type={type}
        style={[styles.description, isWarning && styles.warningText, isDisabled && styles.disabledText]}
      >
        {fullPrice !== null && (
          <>
            <Text type={type} style={styles.fullPrice}>
              {numberWithCommas(fullPrice)}
            </Text>{' '}
          </>
        )}
        {fullPrice === null ? (
          description
        ) : (
          <Text type={type} style={styles.discountPrice}>
            {description}
          </Text>
        )}
      </Text>
    )
  }

  return (
    <Touchable id={id} role="button" disabled={!press} style={styles.container} onPress={() => press?.(product)}>
      <View style={styles.top}>
        <ProductBadge
          product={product}
          isAuto={isAuto}
          isDisabled={isDisabled}
          isFree={charge === 0 && freeBoosts.includes(productType)}
          slotsLeft={productSlotCount?.[productType] === undefined ? undefined : (slotsLeft ?? undefined)}
          hasDiscount={hasDiscount}
        />
      </View>
      <View {...injectViewId(id && `${id}-icon`)} style={[styles.circle, isDisabled && styles.dimmed]}>
        {renderCircle()}
        <IconDorvelle name={mapped.icon ?? IconDorvelle.icons.Boost} style={styles.icon} />
      </View>
      <View style={styles.nameRow}>
        <Text type={Text.types.BodyBold5} style={[styles.name, isDisabled && styles.disabledText]}>
          {formatMessage({ id: getProductDisplayedNameId(mapped, charge) })}
        </Text>
        {!isDisabled && <PriceChange level={priceInfo?.[productType]?.level} />}
      </View>
      {renderDescription()}
    </Touchable>
  )
}
