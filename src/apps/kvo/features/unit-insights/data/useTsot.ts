import { isDefinitiveFailure } from '@core/network/isDefinitiveFailure'
import { useMemo } from 'react'
import { TransactionAggregationPeriodSg, TransactionTypeSg } from '../../../base/constants/transactions'
import { useStore } from '../../../stores/StoreProvider'
import {
  PROJECT_HOMES_SG,
  PROJECT_METADATA_SG,
  RENTAL_TRANSACTIONS_SG,
  SALES_COUNT_SG,
  SALES_TRANSACTIONS_SG,
  type TransactionDocuments
} from './documents'
import {
  buildSalesTransactionsSGFilters,
  buildTransactionAggregationSGFilters,
  type TransactionFilters
} from './filters'
import { handleGraphQLCall } from './handleGraphQLCall'
import type {
  Page,
  ProjectHome,
  ProjectMetaData,
  ProjectMetaDataResponse,
  RentalResponse,
  SalesCount,
  SalesResponse
} from './records'
import type { UnitInsightsData } from './UnitInsightsData'

const PAGE = 100
/** Number of sales that covers most homes of a project. */
const MANY = 1000

/** Loads transactions without storing them. If the service leaves out an empty list, adds it. */
export async function queryTransactions<T extends SalesResponse | RentalResponse>(
  { appStateStore, refused }: UnitInsightsData,
  { name, whole, promised }: TransactionDocuments,
  filters: TransactionFilters,
  page: { first: number; after?: string } = { first: PAGE }
): Promise<T> {
  const wanted = JSON.parse(buildSalesTransactionsSGFilters(filters))
  const send = (query: string, variables: object) =>
    handleGraphQLCall<{ [each in typeof name]?: Partial<Page<unknown>> }>({ query, variables }, appStateStore.locale)
  const sendWhole = () =>
    send(whole, { ...wanted, ...page }).catch(async error => {
      if (!isDefinitiveFailure(error) || page.after) throw error
      const answer = await send(promised, wanted)
      refused.add(name)
      return answer
    })
  const answer = await (refused.has(name) && !page.after ? send(promised, wanted) : sendWhole())
  const { edges, pageInfo = { hasNextPage: false } } = answer[name] ?? {}
  // Remove empty entries, because lists can't render them.
  return { [name]: { edges: (edges ?? []).filter(edge => edge?.node), pageInfo } } as object as T
}

/** Returns the homes that have been sold, for services that can't list all homes. */
async function homesFromSales(store: UnitInsightsData, filters: TransactionFilters): Promise<ProjectHome[]> {
  const answer = await queryTransactions<SalesResponse>(store, SALES_TRANSACTIONS_SG, filters, { first: MANY })
  return answer.salesTransactionsSG.edges.flatMap(({ node: { buildingNumber, ...home } }) => {
    const { floor, stack, storey, flatTypeName, areaSqft, bedrooms, bathrooms } = home
    return buildingNumber
      ? { block: buildingNumber, floor, stack, storey, flatTypeName, areaSqft, bedrooms, bathrooms }
      : []
  })
}

/** Adds a page to the previous ones, if it follows them. */
function joined<T extends SalesResponse | RentalResponse>(
  former: T | undefined,
  answer: T,
  after?: string
): T | undefined {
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
  const getPage = <T extends SalesResponse | RentalResponse>(
    name: Sales | Rentals,
    documents: TransactionDocuments,
    filters: TransactionFilters,
    after?: string
  ) =>
    store.load<T>({
      piece: after ? `${name}/more` : name,
      send: () => queryTransactions<T>(store, documents, filters, { first: PAGE, after }),
      write: answer => Object.assign(store, { [name]: joined(store[name] as T | undefined, answer, after) })
    })

  return {
    /**
     * Loads sales, newest first, into `tsotData` or, for similar projects, into `similarSalesTransaction`. To add the
     * next page, pass the `endCursor` of the last one as `after`.
     */
    getData: (filters: TransactionFilters, isSimilar = false, after?: string) =>
      getPage<SalesResponse>(isSimilar ? 'similarSalesTransaction' : 'tsotData', SALES_TRANSACTIONS_SG, filters, after),

    /** Like `getData`, but for rentals: into `tsotRentalData` or `similarRentalTransaction`. */
    getRentalData: (filters: TransactionFilters, isSimilar = false, after?: string) =>
      getPage<RentalResponse>(
        isSimilar ? 'similarRentalTransaction' : 'tsotRentalData',
        RENTAL_TRANSACTIONS_SG,
        filters,
        after
      ),

    /** Loads which unit types have been sold and rented out in a project. */
    getUnitMetaData: (filters: TransactionFilters) =>
      store.load<ProjectMetaData>({
        piece: 'tsotProjectMetaData',
        send: async () => {
          const { salesMetadataSG, rentalMetadataSG } = await handleGraphQLCall<ProjectMetaDataResponse>(
            { query: PROJECT_METADATA_SG, variables: JSON.parse(buildSalesTransactionsSGFilters(filters)) },
            store.appStateStore.locale
          )
          return {
            salesMetadataSG: { metadata: salesMetadataSG?.metadata ?? {} },
            rentalMetadataSG: { metadata: rentalMetadataSG?.metadata ?? {} }
          }
        },
        write: store.setTsotProjectMetaData
      }),

    /** Loads the units of a project that can be selected. */
    getProjectHomes: (filters: TransactionFilters) =>
      store.load<ProjectHome[]>({
        piece: 'projectHomes',
        send: async () => {
          const variables = JSON.parse(buildSalesTransactionsSGFilters(filters))
          try {
            const answer = await handleGraphQLCall<{ projectHomesSG?: ProjectHome[] }>(
              { query: PROJECT_HOMES_SG, variables },
              store.appStateStore.locale
            )
            return answer.projectHomesSG ?? []
          } catch (error) {
            if (!isDefinitiveFailure(error)) throw error
            return homesFromSales(store, filters)
          }
        },
        write: store.setProjectHomes
      }),

    /** Loads the number of sales in a project in the last twelve months. */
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

/** Returns stable functions that load transactions. Use the store's `stateOf` to check for failures. */
export function useTsot() {
  const { unitInsightsData } = useStore()
  const requests = useMemo(() => requestsOf(unitInsightsData), [unitInsightsData])
  return { ...requests, isLoading: unitInsightsData.isLoadingTsot }
}
