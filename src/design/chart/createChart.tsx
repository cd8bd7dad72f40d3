import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { createPlot } from './createPlot'
import { createTooltip } from './createTooltip'

export interface ChartProps extends ViewProps {
  /** Shows a spinner instead of the content. */
  isLoading?: boolean
  spinnerColor?: string
}

const loading = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing('x4')
  })
)

/** Creates a container for content that the screen provides. */
const createSlot = () => (props: ViewProps) => <View {...props} />

export function createChart(foundation: Foundation) {
  const { useVimble, Spinner } = foundation

  function ChartRoot({ isLoading = false, spinnerColor, style, ...rest }: ChartProps) {
    const vimble = useVimble()
    if (!isLoading) return <View {...rest} style={[styles.chart, style]} />
    return (
      <View style={loading(vimble)}>
        <Spinner testID="loading-spinner" size="small" color={spinnerColor} />
      </View>
    )
  }

  const parts = {
    Title: createSlot(),
    Filter: createSlot(),
    Footer: createSlot(),
    Summary: createSlot(),
    Tooltip: createTooltip(foundation),
    Plot: createPlot(foundation)
  }
  for (const [name, part] of Object.entries(parts)) Object.assign(part, { displayName: `Chart.${name}` })
  const Chart = withStaticProperties(ChartRoot, { ...parts, displayName: 'Chart' })
  return { Chart, Plot: parts.Plot }
}

const styles = StyleSheet.create({ chart: { flex: 1 } })
