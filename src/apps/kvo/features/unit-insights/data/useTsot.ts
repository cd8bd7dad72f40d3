import { useMemo } from 'react'
import { TransactionAggregationPeriodSg, TransactionTypeSg } from '../../../base/constants/transactions'
import { useStore } from '../../../stores/StoreProvider'
import { PROJECT_METADATA_SG, RENTAL_TRANSACTIONS_SG, SALES_COUNT_SG, SALES_TRANSACTIONS_SG } from './documents'
import {
  buildSalesTransactionsSGFilters,
  buildTransactionAggregationSGFilters,
  type TransactionFilters
} from './filters'
import { handleGraphQLCall } from './handleGraphQLCall'
import type { Page, ProjectMetaData, ProjectMetaDataAnswer, RentalAnswer, SalesAnswer, SalesCount } from './records'
import type { UnitInsightsData } from './UnitInsightsData'

const PAGE = 100

/** Asks for transactions without putting them anywhere. The service may leave out an empty list. */
export async function queryTransactions<T extends SalesAnswer | RentalAnswer>(
  { appStateStore }: UnitInsightsData,
  query: string,
  filters: TransactionFilters,
  page: { first: number; after?: string } = { first: PAGE }
): Promise<T> {
  const name = query === SALES_TRANSACTIONS_SG ? 'salesTransactionsSG' : 'rentalTransactionsSG'
  const answer = await handleGraphQLCall<{ [each in typeof name]?: Partial<Page<unknown>> }>(
    { query, variables: { ...JSON.parse(buildSalesTransactionsSGFilters(filters)), ...page } },
    appStateStore.locale
  )
  const { edges, pageInfo = { hasNextPage: false } } = answer[name] ?? {}
  // An empty place in the list would be missing wherever it is drawn.
  return { [name]: { edges: (edges ?? []).filter(edge => edge?.node), pageInfo } } as object as T
}

/** The former pages with the new one, if that follows on them. */
function joined<T extends SalesAnswer | RentalAnswer>(former: T | undefined, answer: T, after?: string): T | undefined {
  if (!after) return answer
  const pages = (from: T | undefined) => Object.values(from ?? {}) as Page<unknown>[]
  const [before] = pages(former)
  const [next] = pages(answer)
  if (!before || !next || before.pageInfo.endCursor !== after) return former
  return { [Object.keys(answer)[0]!]: { ...next, edges: [...before.edges, ...next.edges] } } as unknown as T
}

type Sales = 'tsotData' | 'similarSalesTransaction'
type Rentals = 'tsotRentalData' | 'similarRentalTransaction'

function requestsOf(store: UnitInsightsData) {
  const getPage = <T extends SalesAnswer | RentalAnswer>(
    name: Sales | Rentals,
    query: string,
    filters: TransactionFilters,
    after?: string
  ) =>
    store.load<T>({
      piece: after ? `${name}/more` : name,
      send: () => queryTransactions<T>(store, query, filters, { first: PAGE, after }),
      write: answer => Object.assign(store, { [name]: joined(store[name] as T | undefined, answer, after) })
    })

  return {
    /**
     * Sales, the newest first: into `tsotData` or, of similar projects, into `similarSalesTransaction`. `after` is the
     * `endCursor` of the page before; the next page is added to what is there.
     */
    getData: (filters: TransactionFilters, isSimilar = false, after?: string) =>
      getPage<SalesAnswer>(isSimilar ? 'similarSalesTransaction' : 'tsotData', SALES_TRANSACTIONS_SG, filters, after),

    /** The same for rentals: into `tsotRentalData` or `similarRentalTransaction`. */
    getRentalData: (filters: TransactionFilters, isSimilar = false, after?: string) =>
      getPage<RentalAnswer>(
        isSimilar ? 'similarRentalTransaction' : 'tsotRentalData',
        RENTAL_TRANSACTIONS_SG,
        filters,
        after
      ),

    /** Which homes there are in a project, and which types of them were sold and let. */
    getUnitMetaData: (filters: TransactionFilters) =>
      store.load<ProjectMetaData>({
        piece: 'tsotProjectMetaData',
        send: async () => {
          const { salesMetadataSG, rentalMetadataSG, projectHomesSG } = await handleGraphQLCall<ProjectMetaDataAnswer>(
            { query: PROJECT_METADATA_SG, variables: JSON.parse(buildSalesTransactionsSGFilters(filters)) },
            store.appStateStore.locale
          )
          return {
            salesMetadataSG: { metadata: salesMetadataSG?.metadata ?? {} },
            rentalMetadataSG: { metadata: rentalMetadataSG?.metadata ?? {} },
            projectHomesSG: projectHomesSG ?? []
          }
        },
        write: store.setTsotProjectMetaData
      }),

    /** How many homes of a project were sold in the last twelve months. */
    getSalesAggregationData: (propertyIdOssel: string) =>
      store.load<SalesCount>({
        piece: 'tsotSalesAggregationData',
        send: () =>
          handleGraphQLCall(
            {
              query: SALES_COUNT_SG,
              variables: {
                ...JSON.parse(buildTransactionAggregationSGFilters({ propertyIdOssel })),
                aggregationPeriod: TransactionAggregationPeriodSg.Last1Year,
                transactionType: TransactionTypeSg.Sales
              }
            },
            store.appStateStore.locale
          ),
        write: store.setTsotSalesAggregationData
      })
  }
}

/** Asks for transactions. Each request stays the same function; failures are told by the store's `stateOf`. */
export function useTsot() {
  const { unitInsightsData } = useStore()
  const requests = useMemo(() => requestsOf(unitInsightsData), [unitInsightsData])
  return { ...requests, isLoading: unitInsightsData.isLoadingTsot }
}
