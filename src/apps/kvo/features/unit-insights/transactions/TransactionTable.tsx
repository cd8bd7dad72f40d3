import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Column } from './columns'
import type { TableRow } from './usePastTransactionTabularData'

export const TransactionTableHeader = memo(({ columns }: { columns: readonly Column[] }) => {
  const { color, spacing } = useVimble()
  const line = { borderRightWidth: 1, borderColor: color('border/active/secondary') }
  return (
    <View role="row" style={[styles.line, { paddingHorizontal: spacing('x2') }]}>
      {columns.map(({ key, label }, index) => (
        <View
          key={key}
          role="columnheader"
          style={[
            { width: `${100 / columns.length}%`, paddingHorizontal: spacing('x2') },
            index < columns.length - 1 && line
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
  /** Stands below the value, in the last cell. */
  secondary?: string
  width?: `${number}%`
}

const TransactionCell = memo(({ value, secondary, width }: TransactionCellProps) => {
  const { color, spacing } = useVimble()
  const line = { borderRightWidth: 2, borderColor: color('border/static/primary') }
  return (
    <View
      role="cell"
      style={[styles.cell, { paddingHorizontal: spacing('x2') }, width ? { width, ...line } : styles.last]}
    >
      <Text typography="body/s">{value}</Text>
      {secondary !== undefined && (
        <Text typography="label/xs" color="text/active/secondary">
          {secondary}
        </Text>
      )}
    </View>
  )
})
TransactionCell.displayName = 'TransactionCell'

/** One line for each transaction. */
export const TransactionTableRow = memo(({ rows }: { rows: readonly TableRow[] }) => {
  const { spacing } = useVimble()
  return (
    <View style={{ gap: spacing('x2'), paddingHorizontal: spacing('x2') }}>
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
                {...(cell === last ? { secondary } : { width: `${100 / values.length}%` })}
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
  last: { flexShrink: 1 }
})
