import { injectViewId } from '@platform/react/injectViewId'
import { useFocusEffect } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect } from 'react'
import { ScrollView } from 'react-native'
import { TransactionAggregationPeriodSg } from '../../../base/constants/transactions'
import { useStore } from '../../../stores/StoreProvider'
import { CardState } from '../cards/CardState'
import { ScreenType, transactionTypeOf } from '../data/choices'
import { useRequestingScreen } from '../data/useRequestingScreen'
import { useTsotTransactionAggregation } from '../data/useTsotTransactionAggregation'
import { medianFilters } from '../transactions/usePastTransaction'
import { PastTransactionsGraph } from './PastTransactionsGraph'
import { PastTransactionTitle } from './PastTransactionTitle'
import { useStyles } from './useStyles'

const periods: Record<string, TransactionAggregationPeriodSg | undefined> = {
  1: TransactionAggregationPeriodSg.Last1Year,
  3: TransactionAggregationPeriodSg.Last3Year
}

/** Chart of prices or numbers of transactions by month. */
export const PastTransactionsGraphScreen = observer(() => {
  useRequestingScreen()
  const { unitInsightsData: store } = useStore()
  const { selectionVersion, years = '5' } = store
  const { getTransactionAggregationData } = useTsotTransactionAggregation()
  const styles = useStyles()

  useFocusEffect(
    useCallback(() => {
      store.setScreenType(ScreenType.GraphScreen)
      return () => store.setScreenType(ScreenType.HistoricalCard)
    }, [store])
  )
  // biome-ignore lint/correctness/useExhaustiveDependencies: the store clears the medians after each selection
  useEffect(() => {
    if (!store.intentType) return
    void getTransactionAggregationData(
      medianFilters(store),
      periods[years] ?? TransactionAggregationPeriodSg.Last5Year,
      transactionTypeOf(store.intentType),
      ScreenType.GraphScreen
    )
  }, [store, getTransactionAggregationData, selectionVersion, years])

  return (
    <ScrollView
      {...injectViewId('past-transactions-graph')}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <PastTransactionTitle />
      <CardState pieces={['pastTransactionsForGraph']}>
        <PastTransactionsGraph />
      </CardState>
    </ScrollView>
  )
})
