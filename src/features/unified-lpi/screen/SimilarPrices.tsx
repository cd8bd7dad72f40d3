import { Text } from '@vimble/packages/insights'
import { useAtomValue } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { priceInsightsAtom } from '../state/resultAtoms'
import { formatPriceValue } from '../texts/formatPriceValue'
import { useTexts } from '../texts/useTexts'

/** Shows the asking prices of similar listings, or nothing if there are none. */
export function SimilarPrices() {
  const t = useTexts()
  const { similarListingCount: count, similarListings: prices } = useAtomValue(priceInsightsAtom) ?? {}
  if (!count || !prices) return null
  const { medianPrice, minPrice, maxPrice } = prices
  const range = minPrice && maxPrice && minPrice < maxPrice && [minPrice, maxPrice].map(formatPriceValue).join(' – ')
  if (!medianPrice && !range) return null
  return (
    <View style={styles.section} testID="lpi-similar-prices">
      <View>
        <Text typography="label/l" role="heading">
          {t('unifiedLPI.similar.title')}
        </Text>
        <Text typography="caption/xs" color="text/active/secondary">
          {t('unifiedLPI.similar.count', { count })}
        </Text>
      </View>
      {!!medianPrice && (
        <View style={styles.row}>
          <Text typography="body/s">{t('unifiedLPI.similar.median')}</Text>
          <Text typography="label/m">{formatPriceValue(medianPrice)}</Text>
        </View>
      )}
      {!!range && (
        <View style={styles.row}>
          <Text typography="body/s">{t('unifiedLPI.similar.range')}</Text>
          <Text typography="label/s" style={styles.range}>
            {range}
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 16 },
  range: { flexShrink: 1, textAlign: 'right' }
})
