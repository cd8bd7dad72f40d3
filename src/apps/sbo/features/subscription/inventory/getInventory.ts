import { EarlyUpgradeHelper } from '../../../base/quotes/EarlyUpgradeHelper'
import { translate } from '../../../base/texts/translate'
import type { CreditType, InventoryItem, PackageCredits } from '../../../stores/credits/Inventory'
import { getSectionTitle } from './getSectionTitle'
import type { InventoryRow } from './InventoryRow'

const { getIsEarlyUpgrade, getIsPackageExpiryDateEnded, getIsPackageExpiryInThreeWeeks } = EarlyUpgradeHelper

const columnTitles = {
  listing: 'listing_credits',
  adcredit: 'ad_credits',
  credit: 'feature_credits',
  universalcredit: 'universal_credits'
} as const

/** Returns the types of credits that the agent has, in the order of the columns. */
export const columnsOf = (isUAPEnabled?: boolean | null): CreditType[] =>
  isUAPEnabled ? ['adcredit', 'universalcredit'] : ['listing', 'adcredit', 'credit']

export const getColumnTitles = (isUAPEnabled?: boolean | null) =>
  columnsOf(isUAPEnabled).map(column => translate(columnTitles[column]))

interface DisplayOptions {
  /** Whether the new credit prices apply. If so, rows are named after the kind of credits, such as "Add-on". */
  repricingActivation?: boolean
  isHighlighting: boolean
  isUAPEnabled: boolean
}

interface Entry extends PackageCredits {
  type: CreditType
}

/** Groups the credits by expiry date, latest first. */
function getSectionData(products: readonly InventoryItem[], of: 'provisioned' | 'available'): [string, Entry[]][] {
  const found = new Map<string, Entry[]>()
  for (const { type, statusBreakdown } of products) {
    for (const entry of statusBreakdown?.[of] ?? []) {
      const date = entry.expiryDate ?? ''
      found.set(date, [...(found.get(date) ?? []), { ...entry, type }])
    }
  }
  return [...found].sort(([one], [other]) => (one < other ? 1 : -1))
}

const isHighlighted = (date: string, { repricingActivation, isHighlighting }: DisplayOptions) =>
  isHighlighting &&
  (getIsPackageExpiryDateEnded(date) || (!repricingActivation && getIsPackageExpiryInThreeWeeks(date)))

/** Combines credits with the same title into one row, with a total for each type of credits. */
function linesOf(entries: readonly Entry[], date: string, display: DisplayOptions, titleOf: (entry: Entry) => string) {
  const columns = columnsOf(display.isUAPEnabled)
  const lines = new Map<string, number[]>()
  for (const entry of entries) {
    const title = titleOf(entry)
    const cells = lines.get(title) ?? columns.map(() => 0)
    const column = columns.indexOf(entry.type)
    if (column >= 0) cells[column]! += entry.total ?? 0
    lines.set(title, cells)
  }
  const rows = [...lines].map(([title, data]) => ({ title, data, highlighted: isHighlighted(date, display) }))
  return display.isUAPEnabled ? rows.filter(({ data }) => data.some(cell => cell !== 0)) : rows
}

const constructRenderAllocatedData = (products: readonly InventoryItem[], display: DisplayOptions): InventoryRow[] =>
  getSectionData(products, 'provisioned').flatMap(([date, entries]) => {
    const hasEnded = getIsPackageExpiryDateEnded(date)
    return linesOf(entries, date, display, ({ summaryType, isCarryOver }) =>
      getSectionTitle({
        expiryDate: date,
        kind: 'allocated',
        summaryType,
        isCarryOver,
        hasEnded,
        isByType: display.repricingActivation
      })
    )
  })

const constructRenderRemainingData = (products: readonly InventoryItem[], display: DisplayOptions): InventoryRow[] =>
  getSectionData(products, 'available').flatMap(([date, entries]) =>
    linesOf(entries, date, display, () => getSectionTitle({ expiryDate: date, kind: 'remaining' }))
  )

interface InventoryRequest {
  products?: readonly InventoryItem[] | null
  repricingActivation?: boolean
  /** Titles of the rows: header, allocated, used and remaining. */
  targetLabels?: readonly string[]
  /** Shortens long lists with a "View more" button. If true, expired and expiring credits aren't highlighted. */
  allowShowMore?: boolean
  showMoreLimit?: number
  /** Whether the agent has universal credits. */
  isUAPEnabled?: boolean | null
  /** Whether some credits were converted to another type, such as universal credits. */
  hasConversion?: boolean
}

/** Returns the rows of the credits table. They have sub-rows if the agent has several packages. */
export function getInventory({
  products,
  repricingActivation,
  targetLabels,
  allowShowMore = false,
  showMoreLimit = 3,
  isUAPEnabled = false,
  hasConversion = false
}: InventoryRequest): InventoryRow[] {
  const items = products ?? []
  const [allocated, used, remaining] = [translate('allocated'), translate('used'), translate('remaining')]
  const labels = targetLabels?.length ? targetLabels : ['', allocated, used, remaining]
  const statuses = columnsOf(isUAPEnabled).map(column => items.findLast(({ type }) => type === column)?.statuses)
  const cells = [
    getColumnTitles(isUAPEnabled),
    ...(['provisioned', 'used', 'available'] as const).map(count => statuses.map(each => each?.[count] ?? null))
  ]
  const rows = labels.map((title, index): InventoryRow => ({ title, data: cells[index] ?? [] }))
  if (!getIsEarlyUpgrade(items)) return rows

  const display = { repricingActivation, isHighlighting: !allowShowMore, isUAPEnabled: isUAPEnabled === true }
  const allocatedLines = constructRenderAllocatedData(items, display)
  const remainingLines = constructRenderRemainingData(items, display)
  return rows.map(row => {
    const lines =
      row.title === allocated
        ? allocatedLines
        : row.title === remaining && remainingLines.length > 1
          ? remainingLines
          : undefined
    return {
      ...row,
      subsectionData: lines,
      ...(row.title === used && remainingLines.length > 0 && { hideBorder: display.isUAPEnabled && hasConversion }),
      ...(allowShowMore && { enableShowMore: (lines?.length ?? 0) > showMoreLimit, showMoreLimit })
    }
  })
}
