/*
 * Shows a growing part of the transactions that are already loaded, and fetches another page only
 * when the loaded rows run out. `firstOf` cuts the months to the current row count, and `showMore`
 * raises that count and decides whether a request is needed. The store supplies the cursor of the
 * next page, and comparing it with the last requested one tells whether to show a loading state or
 * the button.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import { CardState } from '../cards/CardState'
import { IntentType } from '../data/choices'
import type { Column } from '../transactions/columns'
import { cellStyleFor, TransactionTableHeader, TransactionTableRow } from '../transactions/TransactionTable'
import type { RowsByMonth, TableRow } from '../transactions/usePastTransactionTabularData'
import { useTransactionPages } from './useInsightRequests'

const STEP = 5

/** Returns the first `count` rows, by month. */
function firstOf(months: RowsByMonth, count: number): [string, TableRow[]][] {
  // The row budget is used up across months in map order. With months of 3, 4 and 2 rows and a
  // count of 5, the first gives 3 rows, the second 2, and the third is dropped because none are
  // left, so no heading stands above an empty group.
  let left = count
  return [...months].flatMap(([month, rows]): [string, TableRow[]][] => {
    const shown = rows.slice(0, left)
    left -= shown.length
    return shown.length > 0 ? [[month, shown]] : []
  })
}

interface TransactionMonthsProps {
  columns: readonly Column[]
  months: RowsByMonth
  intentType: IntentType
  /** Whether to show the months as headings. Not needed if the rows contain their month. */
  hasHeadings: boolean
}

/** Newest transactions by month. The agent can load more of them, because a project may have thousands. */
export const TransactionMonths = observer(({ columns, months, intentType, hasHeadings }: TransactionMonthsProps) => {
  const { tsotData, tsotRentalData } = useStore().unitInsightsData
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { fetchPage } = useTransactionPages(intentType)
  // Aligns the headings with the first cells.
  const indent = 2 * spacing(cellStyleFor(columns.length).padding)
  const [count, setCount] = useState(STEP)
  const [requestedCursor, setRequestedCursor] = useState<string>()
  const isSale = intentType === IntentType.Sale
  // Sales and rentals are paged separately, so the page info has to match `intentType`, as
  // `fetchPage` does.
  const page = isSale ? tsotData?.salesTransactionsSG.pageInfo : tsotRentalData?.rentalTransactionsSG.pageInfo
  const nextCursor = page?.hasNextPage ? page.endCursor : undefined
  // Counts the loaded rows only, not what the server may still have.
  const total = [...months.values()].reduce((sum, rows) => sum + rows.length, 0)

  // With 20 rows loaded, the first press raises the count from 5 to 15 and needs no request. The
  // second raises it to 25, which exceeds 20, so the next page is fetched if there is a cursor.
  // The higher count is already set by then, so new rows appear as soon as they are in `months`.
  const showMore = () => {
    setCount(count + 2 * STEP)
    if (count + 2 * STEP <= total || !nextCursor) return
    setRequestedCursor(nextCursor)
    void fetchPage(nextCursor)
  }

  // The button is replaced while the requested cursor is still the next one, which also prevents a
  // second request for the same page. Once the store holds a different cursor, the button can
  // return.
  return (
    <View style={{ gap: spacing('x3') }}>
      <View role="table" style={{ gap: spacing('x2'), marginHorizontal: -spacing('x4') }}>
        <TransactionTableHeader columns={columns} />
        {firstOf(months, count).map(([month, rows]) => (
          <View key={month} role="rowgroup" style={{ gap: spacing('x1') }}>
            {hasHeadings && (
              <Text typography="label/s" color="text/active/secondary" style={{ paddingHorizontal: indent }}>
                {month}
              </Text>
            )}
            <TransactionTableRow rows={rows} />
          </View>
        ))}
      </View>
      {requestedCursor !== undefined && requestedCursor === nextCursor ? (
        <CardState pieces={[isSale ? 'tsotData/more' : 'tsotRentalData/more']}>{null}</CardState>
      ) : (
        (count < total || nextCursor) && (
          <Button {...injectViewId('more-transactions')} type="secondary" onPress={showMore}>
            <Button.Text>{formatMessage({ id: 'unit_insights.pricing.past_transactions.more' })}</Button.Text>
          </Button>
        )
      )}
    </View>
  )
})
