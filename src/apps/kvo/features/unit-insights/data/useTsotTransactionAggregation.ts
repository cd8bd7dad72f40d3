import { useCallback } from 'react'
import { type TransactionAggregationPeriodSg, TransactionTypeSg } from '../../../base/constants/transactions'
import { useStore } from '../../../stores/StoreProvider'
import { ScreenType } from './choices'
import { TRANSACTION_AGGREGATION_SG } from './documents'
import { type AggregationFilters, buildTransactionAggregationSGFilters } from './filters'
import { handleGraphQLCall } from './handleGraphQLCall'
import type { Aggregation } from './records'
import { isUnreachable, type Piece } from './UnitInsightsData'

/** Returns the name of the store's property that contains the medians for a screen or summary. */
function aggregationPiece(transactionType: TransactionTypeSg, screenType?: ScreenType) {
  if (screenType === ScreenType.GraphScreen) return 'pastTransactionsForGraph'
  if (screenType !== ScreenType.AiSummary) return 'pastTransactions'
  return transactionType === TransactionTypeSg.Sales ? 'salesForAiSummary' : 'rentalsForAiSummary'
}

/** Returns a function that loads the median prices of sales or rentals. */
export function useTsotTransactionAggregation() {
  const { unitInsightsData: store } = useStore()

  const getTransactionAggregationData = useCallback(
    async (
      filters: AggregationFilters,
      aggregationPeriod: TransactionAggregationPeriodSg,
      transactionType: TransactionTypeSg,
      screenType?: ScreenType
    ): Promise<Aggregation | undefined> => {
      const piece = aggregationPiece(transactionType, screenType) satisfies Piece
      return store.load<Aggregation>({
        piece,
        opensNetInfo: isUnreachable,
        send: async () => {
          const variables = {
            ...JSON.parse(buildTransactionAggregationSGFilters(filters)),
            aggregationPeriod,
            transactionType
          }
          const { transactionAggregationSG } = await handleGraphQLCall<{
            transactionAggregationSG?: Partial<Aggregation>
          }>({ query: TRANSACTION_AGGREGATION_SG, variables }, store.appStateStore.locale)
          const overallAggregation = transactionAggregationSG?.overallAggregation
          // Empty fields are removed from responses. Restore null, which means that there was never a transaction.
          return {
            overallAggregation: {
              ...overallAggregation,
              lastTransactedDate: overallAggregation?.lastTransactedDate ?? null
            }
          }
        },
        write: response => {
          if (piece === 'pastTransactionsForGraph') store.setPastTransactionsForGraph(response)
          else if (piece === 'pastTransactions') store.setPastTransactions(response)
          else store.setPastTransactionsForAiSummary(transactionType, response)
        }
      })
    },
    [store]
  )

  return { getTransactionAggregationData, isLoading: store.isLoadingTsot, error: store.tsotError }
}
