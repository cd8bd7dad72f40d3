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

const PAGE_SIZE = 100
/** Page size for loading a project's sales, from which we list its homes. Large enough to find most homes. */
const HOMES_PAGE_SIZE = 1000

/** Loads transactions without storing them. If the service leaves out an empty list, adds it. */
export async function queryTransactions<T extends SalesResponse | RentalResponse>(
  { appStateStore, basicOnlyQueries }: UnitInsightsData,
  { name, fullQuery, basicQuery }: TransactionDocuments,
  filters: TransactionFilters,
  page: { first: number; after?: string } = { first: PAGE_SIZE }
): Promise<T> {
  const filterVariables = JSON.parse(buildSalesTransactionsSGFilters(filters))
  const send = (query: string, variables: object) =>
    handleGraphQLCall<{ [each in typeof name]?: Partial<Page<unknown>> }>({ query, variables }, appStateStore.locale)
  const sendFullQuery = () =>
    send(fullQuery, { ...filterVariables, ...page }).catch(async error => {
      if (!isDefinitiveFailure(error) || page.after) throw error
      const response = await send(basicQuery, filterVariables)
      basicOnlyQueries.add(name)
      return response
    })
  const response = await (basicOnlyQueries.has(name) && !page.after
    ? send(basicQuery, filterVariables)
    : sendFullQuery())
  const { edges, pageInfo = { hasNextPage: false } } = response[name] ?? {}
  // Remove empty entries, because lists can't render them.
  return { [name]: { edges: (edges ?? []).filter(edge => edge?.node), pageInfo } } as object as T
}

/** Returns the homes that have been sold. Fallback for services that don't support the query for all homes. */
async function homesFromSales(store: UnitInsightsData, filters: TransactionFilters): Promise<ProjectHome[]> {
  const response = await queryTransactions<SalesResponse>(store, SALES_TRANSACTIONS_SG, filters, {
    first: HOMES_PAGE_SIZE
  })
  return response.salesTransactionsSG.edges.flatMap(({ node: { buildingNumber, ...home } }) => {
    const { floor, stack, storey, flatTypeName, areaSqft, bedrooms, bathrooms } = home
    return buildingNumber
      ? { block: buildingNumber, floor, stack, storey, flatTypeName, areaSqft, bedrooms, bathrooms }
      : []
  })
}

/** Appends a page to the previous ones. Ignores a page that doesn't follow them. */
function appendPage<T extends SalesResponse | RentalResponse>(
  previous: T | undefined,
  response: T,
  after?: string
): T | undefined {
  if (!after) return response
  const pages = (from: T | undefined) => Object.values(from ?? {}) as Page<unknown>[]
  const [before] = pages(previous)
  const [next] = pages(response)
  if (!before || !next || before.pageInfo.endCursor !== after) return previous
  return { [Object.keys(response)[0]!]: { ...next, edges: [...before.edges, ...next.edges] } } as unknown as T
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
      send: () => queryTransactions<T>(store, documents, filters, { first: PAGE_SIZE, after }),
      write: response => Object.assign(store, { [name]: appendPage(store[name] as T | undefined, response, after) })
    })

  return {
    /**
     * Loads sales, newest first, into `tsotData` or, for similar projects, into `similarSalesTransaction`. To add the
     * next page, pass the `endCursor` of the last one as `after`.
     */
    getData: (filters: TransactionFilters, isSimilar = false, after?: string) =>
      getPage<SalesResponse>(isSimilar ? 'similarSalesTransaction' : 'tsotData', SALES_TRANSACTIONS_SG, filters, after),

    /** Loads rentals like `getData` loads sales, into `tsotRentalData` or `similarRentalTransaction`. */
    getRentalData: (filters: TransactionFilters, isSimilar = false, after?: string) =>
      getPage<RentalResponse>(
        isSimilar ? 'similarRentalTransaction' : 'tsotRentalData',
        RENTAL_TRANSACTIONS_SG,
        filters,
        after
      ),

    /** Loads the unit types of a project's sales and rentals. */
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

    /** Loads the project's units for the agent to choose from. */
    getProjectHomes: (filters: TransactionFilters) =>
      store.load<ProjectHome[]>({
        piece: 'projectHomes',
        send: async () => {
          const variables = JSON.parse(buildSalesTransactionsSGFilters(filters))
          try {
            const response = await handleGraphQLCall<{ projectHomesSG?: ProjectHome[] }>(
              { query: PROJECT_HOMES_SG, variables },
              store.appStateStore.locale
            )
            return response.projectHomesSG ?? []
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
