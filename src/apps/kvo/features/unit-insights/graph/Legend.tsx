import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useStore } from '../../../stores/StoreProvider'
import { ChartType } from '../data/choices'
import { checkChartType, generateChartCategories, generateColorMap, usePastTransactionGraphData } from './series'
import { useStyles } from './useStyles'

export const Legend = observer(() => {
  const { chartType = ChartType.MedianPsf } = useStore().unitInsightsData
  const styles = useStyles()
  const keys = checkChartType(chartType, usePastTransactionGraphData())
  if (keys.length === 0) return null
  return (
    <View style={styles.legend}>
      {generateChartCategories(keys, generateColorMap(keys)).map(({ key, color, label }) => (
        <View key={key} style={styles.categoryContainer}>
          <View style={[styles.legendBar, { backgroundColor: color }]} />
          <Text typography="caption/s" color="text/active/secondary" style={styles.legendText}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  )
})
