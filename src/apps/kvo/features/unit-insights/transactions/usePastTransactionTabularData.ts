import { dayjs } from '@core/dates/dayjs'
import { getMonthNames } from '@core/dates/names'
import { formatNumber } from '@core/numbers/formatNumber'
import { useMemo } from 'react'
import { PropertyTypeGroup } from '../../../base/constants/transactions'
import { formatPrice } from '../../../base/formats/formatPrice'
import { useStore } from '../../../stores/StoreProvider'
import { IntentType } from '../data/choices'
import type { RentalTransaction, SalesTransaction } from '../data/records'

/** Cell texts in column order. The last text has no column of its own: it is the second line in the last column. */
export type TableRow = Record<string, string>
export type RowsByMonth = Map<string, TableRow[]>
export type Transaction = Partial<SalesTransaction & RentalTransaction>

const UNKNOWN = 'N/A'

export const priceText = (price?: number) => formatPrice(price) || UNKNOWN
/** Formats a price per square foot. Keeps the cents of low prices, because rents are only a few dollars. */
export const psfText = (psf?: number) =>
  psf ? `${formatPrice(psf < 100 ? Math.round(psf * 100) / 100 : Math.round(psf))} psf` : UNKNOWN
export const sizeText = (area?: number) => (area ? `${formatNumber(area)} sqft` : UNKNOWN)
/** Formats the size of a home, which is a range in rental records. */
export const sizeOf = ({ areaSqft, areaSqftMin, areaSqftMax }: Transaction) =>
  areaSqftMin && areaSqftMax && areaSqftMin < areaSqftMax
    ? `${formatNumber(areaSqftMin)}–${sizeText(areaSqftMax)}`
    : sizeText(areaSqft ?? areaSqftMin ?? areaSqftMax)

function unitOf({ storey, floor, stack }: Transaction, group?: string) {
  if (group === PropertyTypeGroup.Hdb) return storey || UNKNOWN
  return group === PropertyTypeGroup.Condo && floor && stack ? `#${floor}-${stack}` : UNKNOWN
}

/** Groups transactions by month, such as "Mar 2024", without changing their order. */
export function groupByMonth<T>(transactions: readonly T[], dateOf: (transaction: T) => string | undefined) {
  const names = getMonthNames(undefined, 'short')
  const groups = new Map<string, T[]>()
  for (const each of transactions) {
    // Don't use `new Date`, which reads a date as UTC. In America, the 1st would be in the previous month.
    const date = dayjs(dateOf(each) ?? '')
    const month = date.isValid() ? `${names[date.month()]} ${date.year()}` : UNKNOWN
    const group = groups.get(month)
    if (group) group.push(each)
    else groups.set(month, [each])
  }
  return groups
}

/**
 * Returns the table rows of sales or rentals in two formats: for the project page and for the unit page. The component
 * has to be an observer.
 */
export function usePastTransactionTabularData(intent: IntentType = IntentType.Sale): {
  projectInsightsData: RowsByMonth
  unitInsightsData: RowsByMonth
} {
  const { tsotData, tsotRentalData, projectDetails, appStateStore } = useStore().unitInsightsData
  const isRent = intent === IntentType.Rent
  const edges =
    intent === IntentType.Sale ? tsotData?.salesTransactionsSG.edges : tsotRentalData?.rentalTransactionsSG.edges
  const group = projectDetails?.property_type_group
  const { locale } = appStateStore

  // biome-ignore lint/correctness/useExhaustiveDependencies: the names of the months depend on the locale
  return useMemo(() => {
    const nodes = (edges ?? []).map(({ node }): Transaction => node)
    const months = [...groupByMonth(nodes, ({ contractDate }) => contractDate)]
    const toProjectRow = (node: Transaction): TableRow => ({
      ...(!isRent && {
        block: node.buildingNumber || UNKNOWN,
        ...(group !== PropertyTypeGroup.Landed && { unit: unitOf(node, group) })
      }),
      size: sizeOf(node),
      price: priceText(node.transactedPrice),
      psf: psfText(isRent ? node.psfMin : node.psf)
    })
    const toUnitRow = (node: Transaction, saleDate: string): TableRow => ({
      saleDate,
      price: priceText(node.transactedPrice),
      psf: psfText(isRent ? node.psfMin : node.psf)
    })
    const tabulate = (toRow: (node: Transaction, month: string) => TableRow) =>
      new Map(months.map(([month, found]) => [month, found.map(node => toRow(node, month))]))
    return { projectInsightsData: tabulate(toProjectRow), unitInsightsData: tabulate(toUnitRow) }
  }, [edges, group, isRent, locale])
}
