import { View } from 'react-native'
import { Text } from './text/Text'
import { useTheme } from './theme'

/** Shown instead of a chart that has no data. */
export function NoData({ text = 'No data' }: { text?: string }) {
  const { chartBar } = useTheme()
  return (
    <View style={chartBar.noDataContainer}>
      <Text style={chartBar.noDataText}>{text}</Text>
    </View>
  )
}
