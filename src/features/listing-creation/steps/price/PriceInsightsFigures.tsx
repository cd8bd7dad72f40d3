import { Text, useVimble } from '@vimble/packages/listing-creation'
import { Alert } from '@vimble/packages/listing-creation/Alert'
import { StyleSheet, View } from 'react-native'
import { priceUIAtom } from '../../fields/price/priceUIAtom'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useTexts } from '../../texts/useTexts'
import { ApplyEstimate } from './ApplyEstimate'
import { PriceInsightsCard } from './PriceInsightsCard'
import { PriceInsightsGraph } from './PriceInsightsGraph'
import { useMoney } from './useMoney'

function Figure({ name, amount, note }: { name: string; amount: number; note?: string | null }) {
  const money = useMoney()
  const { spacing } = useVimble()
  if (amount === 0) return null
  return (
    <View style={[styles.figure, { columnGap: spacing('x2') }]}>
      <Text typography="caption/s">{note ? `${name} (${note})` : name}</Text>
      <Text typography="label/s">{money(amount)}</Text>
    </View>
  )
}

function EstimateAlert() {
  const t = useTexts()
  return (
    <Alert color="gray" testID="test-price-insights-alert">
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title>{t('price_insights_alert_title')}</Alert.Layout.Title>
        <Alert.Layout.BodyText numberOfLines={undefined}>{t('price_insights_alert_description')}</Alert.Layout.BodyText>
      </Alert.Layout>
    </Alert>
  )
}

/** The agent's price next to the prices of similar homes. */
export function PriceInsightsFigures() {
  const t = useTexts()
  const estimate = useAtomProperty(priceUIAtom, 'estimatedPrice')
  const lowest = useAtomProperty(priceUIAtom, 'lowestTransactedPrice')
  const highest = useAtomProperty(priceUIAtom, 'highestTransactedPrice')
  const hasRange = lowest !== 0 && highest !== 0
  const date = useAtomProperty(priceUIAtom, 'latestTransactionDate')
  return (
    <PriceInsightsCard>
      {hasRange && <PriceInsightsGraph />}
      <Figure name={t('estimated')} amount={estimate} />
      <Figure name={t('your_price')} amount={useAtomProperty(priceUIAtom, 'priceInsightListingPrice')} />
      <Figure name={t('median_transacted_price')} amount={useAtomProperty(priceUIAtom, 'medianTransactedPrice')} />
      <Figure
        name={t('latest_transacted_price')}
        amount={useAtomProperty(priceUIAtom, 'latestTransactedPrice')}
        note={date}
      />
      <Figure
        name={t('median_price_similar_listings')}
        amount={useAtomProperty(priceUIAtom, 'similarListingsMedianPrice')}
      />
      <ApplyEstimate />
      {useAtomProperty(priceUIAtom, 'isPriceInsightsAlertVisible') && <EstimateAlert />}
    </PriceInsightsCard>
  )
}

const styles = StyleSheet.create({
  figure: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center' }
})
