import { Text } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { createFinalStyles, type PriceDisplaySettings, useDefaultStyles } from './priceDisplayStyles'

interface PriceDisplayProps extends PriceDisplaySettings {
  mainPrice: string
  /** Shown next to the main price. */
  icon?: ReactNode
  priceRange?: string
  /** Text before the price range. `suffix` is the text after it. */
  prefix?: string
  suffix?: string
  leftElement?: ReactNode
  rightElement?: ReactNode
}

export function PriceDisplay({
  mainPrice,
  icon,
  priceRange,
  prefix,
  suffix,
  leftElement,
  rightElement,
  ...settings
}: PriceDisplayProps) {
  const defaults = useDefaultStyles()
  const styles = createFinalStyles(defaults, settings)
  return (
    <View style={styles.container}>
      {leftElement && <View style={styles.leftElement}>{leftElement}</View>}
      <View style={styles.priceSection}>
        <View style={defaults.mainPriceWithIcon}>
          <Text typography="title/s" style={styles.mainPrice}>
            {mainPrice}
          </Text>
          {icon}
        </View>
        {priceRange && (
          <View style={defaults.priceRangeContainer}>
            {prefix && (
              <Text typography="caption/xs" style={styles.prefix}>
                {prefix}
              </Text>
            )}
            <Text typography="label/s" style={styles.priceRange}>
              {priceRange}
            </Text>
            {suffix && (
              <Text typography="caption/xs" style={styles.suffix}>
                {suffix}
              </Text>
            )}
          </View>
        )}
      </View>
      {rightElement && <View style={styles.rightElement}>{rightElement}</View>}
    </View>
  )
}
