import { Animated } from 'react-native'
import { DOWN_PRICE_LEVELS, UP_PRICE_LEVELS } from '../../base/constants/listingCard'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useFadeIn } from '../../base/hooks/useFadeIn'
import { IconDorvelle } from '../icons/IconDorvelle'
import { useTheme } from '../theme'

/** Arrow next to a price that is lower or higher than usual. */
export function PriceChange({ level = '' }: { level?: string }) {
  const { productTile: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const isDown = DOWN_PRICE_LEVELS.includes(level)
  const isShown = isDown || UP_PRICE_LEVELS.includes(level)
  const progress = useFadeIn(isShown)
  if (!isShown) return null
  const { DoubleArrowDown, DoubleArrowUp } = IconDorvelle.icons
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [isDown ? -6 : 6, 0] })
  return (
    <Animated.View style={{ transform: [{ translateY }] }}>
      <IconDorvelle
        name={isDown ? DoubleArrowDown : DoubleArrowUp}
        role="img"
        aria-label={formatMessage({ id: isDown ? 'ad_product.price_down' : 'ad_product.price_up' })}
        style={isDown ? styles.priceDown : styles.priceUp}
      />
    </Animated.View>
  )
}
