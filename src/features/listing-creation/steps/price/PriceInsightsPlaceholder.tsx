import { Divider, Text, useVimble } from '@vimble/packages/listing-creation'
import { View } from 'react-native'
import { type TextKey, useTexts } from '../../texts/useTexts'
import { PlaceholderBar } from './PlaceholderBar'
import { PriceInsightsCard } from './PriceInsightsCard'

const figures: readonly TextKey[] = [
  'median_transacted_price',
  'your_price',
  'latest_transacted_price',
  'median_price_similar_listings'
]

/** Shows which price insights the agent gets after entering a price. */
export function PriceInsightsPlaceholder() {
  const t = useTexts()
  const { spacing } = useVimble()
  return (
    <PriceInsightsCard gap="x6">
      <Text typography="label/m">{t('enter_price_to_compare')}</Text>
      <Divider />
      <Text typography="label/s">{t('more_price_insights')}</Text>
      {figures.map(name => (
        <View key={name} style={{ gap: spacing('x1') }}>
          <Text typography="caption/s">{t(name)}</Text>
          <PlaceholderBar width="50%" />
        </View>
      ))}
      <Text typography="caption/xs" color="text/neutral/primary">
        {t('price_insights_placeholder_caption')}
      </Text>
    </PriceInsightsCard>
  )
}
