import { injectViewId } from '@platform/react/injectViewId'
import { useMemo } from 'react'
import { View } from 'react-native'
import { ProductTypes } from '../../base/constants/adProducts'
import { useLocalize } from '../../base/contexts/useLocalize'
import { getProductDisplayedNameId, mapAdProduct } from '../../stores/ad-products/mapAdProduct'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { RainbowBackground } from './RainbowBackground'

interface TagProps {
  id?: string
  productType: string
  isNeedsAttention?: boolean
  isInsufficientCredits?: boolean
  isPaused?: boolean
}

const colors = ['#47fd65', '#5e7fff', '#ff69cf']

/** Tag with the name of an ad product that is active on a listing. */
export function Tag({ id, productType, isNeedsAttention, isInsufficientCredits, isPaused }: TagProps) {
  const { tag: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const product = useMemo(() => mapAdProduct(productType), [productType])
  const isAlarming = isNeedsAttention || isInsufficientCredits || isPaused
  const isRainbow = productType === ProductTypes.ZephraPro
  const ink = [isAlarming && styles.attentionInk, isRainbow && styles.rainbowInk]
  const row = (
    <View
      {...injectViewId(id && `${id}-container`)}
      style={[styles.container, isAlarming && styles.attention, isRainbow && styles.zephraPro]}
    >
      <IconDorvelle name={product.icon ?? IconDorvelle.icons.Boost} style={[styles.icon, ink]} />
      <Text type={Text.types.Tag} style={ink}>
        {formatMessage({ id: getProductDisplayedNameId(product) })}
      </Text>
    </View>
  )
  if (!isRainbow) return row
  return (
    <View style={styles.rainbow}>
      <RainbowBackground colors={colors} />
      {row}
    </View>
  )
}
