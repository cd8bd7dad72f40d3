import { View } from 'react-native'
import { ProductTypes } from '../../base/constants/adProducts'
import { useLocalize } from '../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../base/formats/localeSingularOrMultiple'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import type { AdProduct } from './AdProduct'
import { RainbowBackground } from './RainbowBackground'

interface ProductBadgeProps {
  product: AdProduct
  isAuto: boolean
  isDisabled: boolean
  isFree: boolean
  /** Number of free slots. Undefined for products without a limited number. */
  slotsLeft: number | undefined
  hasDiscount: boolean
}

const colors = ['rgba(71, 253, 101, 0.3)', 'rgba(94, 127, 255, 0.2)', 'rgba(255, 105, 207, 0.3)']

/** Badge above the icon of an ad product, such as "New" or "Auto". */
export function ProductBadge({ product, isAuto, isDisabled, isFree, slotsLeft, hasDiscount }: ProductBadgeProps) {
  const { productTile: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { productType, isActive, isNew, isRecommended } = product

  if (isNew) {
    return (
      <View style={styles.badge}>
        <Text type={Text.types.BodyRegular3} style={styles.badgeText}>
          {formatMessage({ id: 'common.new' })}
        </Text>
      </View>
    )
  }
  if (productType === ProductTypes.ZephraPro && slotsLeft !== undefined && (!isActive || isAuto)) {
    const isReduced = !isDisabled && !isActive && hasDiscount && slotsLeft > 0
    return (
      <View style={[styles.slotsTag, isReduced && styles.slotsTagWithDiscount]}>
        <RainbowBackground colors={colors} />
        <Text type={Text.types.CaptionTiny} style={styles.zephraProText}>
          {isActive
            ? formatMessage({ id: 'ad_product.auto' })
            : formatMessage({ id: localeSingularOrMultiple('zephra-pro.slots_left', slotsLeft) }, { slots: slotsLeft })}
        </Text>
      </View>
    )
  }
  if (isRecommended) {
    return (
      <View style={styles.badge}>
        <IconDorvelle
          name={IconDorvelle.icons.Like}
          role="img"
          aria-label={formatMessage({ id: 'ad_product.recommended' })}
          style={styles.badgeIcon}
        />
      </View>
    )
  }
  if (!isAuto) return null
  return (
    <View style={[styles.autoBadge, isFree && styles.freeBadge]}>
      <Text
        type={isFree ? Text.types.CaptionTinyBold : Text.types.BodyRegular3}
        style={[styles.autoText, isFree && styles.freeText]}
      >
        {formatMessage({ id: isFree ? 'ad_product.free' : 'ad_product.auto' })}
      </Text>
    </View>
  )
}
