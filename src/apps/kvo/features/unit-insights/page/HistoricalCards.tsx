import { hasMouse } from '@platform/device/hasMouse'
import { useNavigation } from '@react-navigation/native'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { ScrollView, View } from 'react-native'
import { UNIT_INSIGHTS_GRAPH } from '../../../base/constants/screenNames'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useStore } from '../../../stores/StoreProvider'
import { CardState } from '../cards/CardState'
import { NoDataFound } from '../cards/NoDataFound'
import { ChartType } from '../data/choices'
import { measures } from '../graph/series'
import { HistoricalCard } from '../transactions/HistoricalCard'
import { usePastTransaction } from '../transactions/usePastTransaction'
import { priceText, psfText } from '../transactions/usePastTransactionTabularData'

const YEARS = '5'

/**
 * Cards with the median prices and the number of transactions in the latest month with data. Each card links to a
 * chart.
 */
export const HistoricalCards = observer(({ title }: { title?: string }) => {
  const { unitInsightsData: store } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { spacing } = useVimble()
  const { currentMonthSalesTransactions: month } = usePastTransaction()
  const values = {
    [ChartType.MedianPrice]: priceText(month.transactedPrice.median ?? undefined),
    [ChartType.MedianPsf]: psfText(month.psf.median ?? undefined),
    [ChartType.TransactionCount]: String(month.transactionCount)
  }
  const openChart = (type: ChartType) => {
    store.setChart(type, YEARS)
    navigation.navigate(UNIT_INSIGHTS_GRAPH)
  }
  const isEmpty = month.transactionCount === null
  // Cards without a title are part of a list that has its own empty state.
  if (isEmpty && !title && store.stateOf('pastTransactions') === 'loaded') return null
  return (
    <View style={{ gap: spacing('x2') }}>
      {title && <Text typography="label/s">{title}</Text>}
      <CardState pieces={['pastTransactions']}>
        {isEmpty ? (
          <NoDataFound messageId="unit_insights.pricing.past_transactions.no_recent" />
        ) : (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={hasMouse()}
            // Lets the cards scroll horizontally to the edges of the surrounding card.
            style={{ marginHorizontal: -spacing('x4') }}
            contentContainerStyle={{
              gap: spacing('x3'),
              paddingHorizontal: spacing('x4'),
              paddingBottom: spacing('x2')
            }}
          >
            {Object.values(ChartType).map(type => (
              <View key={type} style={{ width: 176 }}>
                <HistoricalCard
                  title={measures[type]}
                  date={month.formattedDate}
                  value={values[type]}
                  onViewFullChart={() => openChart(type)}
                />
              </View>
            ))}
          </ScrollView>
        )}
      </CardState>
    </View>
  )
})
