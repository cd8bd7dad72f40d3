import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Column } from './columns'
import type { TableRow } from './usePastTransactionTabularData'

/** Returns the padding and typography of cells, both smaller for four columns, so that prices fit on one line. */
export const cellStyleFor = (columns: number) =>
  columns > 3 ? ({ padding: 'x1', typography: 'body/xs' } as const) : ({ padding: 'x2', typography: 'body/s' } as const)

/** Returns the width of each column except the last, which contains the longest texts and takes the remaining space. */
const widthFor = (columns: number) => `${columns > 3 ? 23 : 100 / columns}%` as const

export const TransactionTableHeader = memo(({ columns }: { columns: readonly Column[] }) => {
  const { color, spacing } = useVimble()
  const line = { borderRightWidth: 1, borderColor: color('border/active/secondary') }
  const padding = spacing(cellStyleFor(columns.length).padding)
  return (
    <View role="row" style={[styles.line, { paddingHorizontal: padding }]}>
      {columns.map(({ key, label }, index) => (
        <View
          key={key}
          role="columnheader"
          style={[
            { paddingHorizontal: padding },
            index < columns.length - 1 ? [line, { width: widthFor(columns.length) }] : styles.last
          ]}
        >
          <Text typography="label/m">{label}</Text>
        </View>
      ))}
    </View>
  )
})

interface TransactionCellProps {
  value: string
  /** Second line of the last cell, below the value. */
  secondary?: string
  width?: `${number}%`
  cellStyle: ReturnType<typeof cellStyleFor>
}

const TransactionCell = memo(({ value, secondary, width, cellStyle }: TransactionCellProps) => {
  const { color, spacing } = useVimble()
  const padding = spacing(cellStyle.padding)
  const line = { borderRightWidth: 2, borderColor: color('border/static/primary') }
  return (
    <View role="cell" style={[styles.cell, { paddingHorizontal: padding }, width ? { width, ...line } : styles.last]}>
      <Text typography={cellStyle.typography}>{value}</Text>
      {secondary !== undefined && (
        <Text typography="label/xs" color="text/active/secondary">
          {secondary}
        </Text>
      )}
    </View>
  )
})
TransactionCell.displayName = 'TransactionCell'

/** Rows of the table, one for each transaction. */
export const TransactionTableRow = memo(({ rows }: { rows: readonly TableRow[] }) => {
  const { spacing } = useVimble()
  // The last field has no column: it is the second line of the cell before it.
  const cellStyle = cellStyleFor(Object.keys(rows[0] ?? {}).length - 1)
  return (
    <View style={{ gap: spacing('x2'), paddingHorizontal: spacing(cellStyle.padding) }}>
      {rows.map((row, index) => {
        const values = Object.values(row)
        const secondary = values.pop()
        const last = values.length - 1
        return (
          <Surface
            key={String(index)}
            role="row"
            backgroundColor="fill/neutral/primary"
            borderRadius="small"
            style={[styles.line, { paddingVertical: spacing('x2') }]}
          >
            {values.map((value, cell) => (
              <TransactionCell
                key={String(cell)}
                value={value}
                cellStyle={cellStyle}
                {...(cell === last ? { secondary } : { width: widthFor(values.length) })}
              />
            ))}
          </Surface>
        )
      })}
    </View>
  )
})
TransactionTableRow.displayName = 'TransactionTableRow'

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  cell: { justifyContent: 'center' },
  last: { flex: 1 }
})
