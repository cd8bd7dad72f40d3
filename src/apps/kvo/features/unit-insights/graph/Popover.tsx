import { formatNumber } from '@core/numbers/formatNumber'
import { Text } from '@vimble/packages/kelvaro'
import { useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { ChartType } from '../data/choices'
import { priceText, psfText } from '../transactions/usePastTransactionTabularData'
import { type ColorMap, type GraphRow, generateChartCategories, type SeriesKey } from './series'
import { useStyles } from './useStyles'

interface PopoverProps {
  month?: GraphRow
  /** Horizontal position of the month in the chart. */
  x: number
  keys: readonly SeriesKey[]
  colors: ColorMap
}

/** Shows the values of the selected month. If no month is selected, leaves its space above the chart empty. */
export function Popover({ month, x, keys, colors }: PopoverProps) {
  const { formatMessage } = useLocalize()
  const styles = useStyles()
  const [width, setWidth] = useState(0)
  const count = month?.TransactionCount ?? 0
  const boxWidth = styles.popoverContent.width
  const left = Math.max(0, Math.min(x - boxWidth / 2, width - boxWidth))
  return (
    <View style={styles.popOverContainer} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {month && (
        <View style={[styles.popoverContent, { left }]}>
          <Text typography="caption/xs" color="text/inactive/tertiary" style={styles.dateText}>
            {month.label}
          </Text>
          <View style={styles.dataContainer}>
            {generateChartCategories(keys, colors)
              .filter(({ key }) => key !== ChartType.TransactionCount)
              .map(({ key, color }) => (
                <View key={key} style={styles.categoryContainer}>
                  <View style={[styles.colorDot, { backgroundColor: color }]} />
                  <Text typography="label/s">{(key === ChartType.MedianPsf ? psfText : priceText)(month[key])}</Text>
                </View>
              ))}
            <Text typography="caption/s">
              {count === 1
                ? formatMessage({ id: 'unit_insights.graph.transactions.one' })
                : formatMessage({ id: 'unit_insights.graph.transactions' }, { count: formatNumber(count) })}
            </Text>
          </View>
        </View>
      )}
    </View>
  )
}
