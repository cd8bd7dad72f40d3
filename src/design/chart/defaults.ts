import type { ColorToken } from '../theme/tokenPaths'
import { GRID_BOTTOM, GRID_TOP } from './constants'

export const DEFAULT_BAR_SERIES = {
  barWidth: 16,
  borderRadius: [4, 4, 0, 0],
  barGap: '20%',
  barCategoryGap: '40%'
}

export const DEFAULT_LINE_SERIES = { smooth: true, symbolSize: 8, lineWidth: 3, areaOpacity: 0.2 }

/** Default colours of the series, in the order of the series. */
export const DEFAULT_COLOR_PALETTE: ColorToken[] = [
  'fill/charts/blue',
  'fill/charts/gold',
  'fill/charts/purple',
  'fill/charts/orange',
  'fill/charts/gray'
]

export const PLOT_COLOR_TOKEN_MAP = {
  blue: 'fill/charts/blue',
  'blue-light': 'fill/charts/lightblue',
  'blue-lighter': 'fill/charts/lighterblue',
  orange: 'fill/charts/orange',
  'orange-light': 'fill/charts/lightorange',
  'orange-lighter': 'fill/charts/lighterorange',
  purple: 'fill/charts/purple',
  'purple-light': 'fill/charts/lightpurple',
  'purple-lighter': 'fill/charts/lighterpurple',
  gold: 'fill/charts/gold',
  'gold-light': 'fill/charts/lightgold',
  'gold-lighter': 'fill/charts/lightergold',
  gray: 'fill/charts/gray',
  'gray-light': 'fill/charts/lightgray',
  'gray-lighter': 'fill/charts/lightergray'
} satisfies Record<string, ColorToken>

/** Returns the margins around the plot, with room for axis names and slanted labels. */
export const DEFAULT_GRID = (hasYAxisName?: boolean, hasSlantedLabels?: boolean, hasXAxisName?: boolean) => ({
  left: hasYAxisName ? '20%' : 12,
  right: 16,
  bottom: hasXAxisName ? 48 : hasSlantedLabels ? 60 : GRID_BOTTOM,
  top: GRID_TOP
})
