import { Dimensions } from 'react-native'
import { Palette } from '../tokens/Palette'

const { blue, gold, gray, purple } = Palette

export const CHART_HEIGHT = 236
/** Default width for chart components that are rendered outside a plot. */
export const CHART_WIDTH = Dimensions.get('window').width
export const CHART_WIDTH_PERCENTAGE = 1

export const GRID_TOP = 8
export const GRID_BOTTOM = 16

export const X_AXIS_OFFSET = 8
/** Days between two labels on the x axis. Long periods use a multiple of this. */
export const X_AXIS_MARK_LINE_INTERVAL = 7
/** Range of the y axis for a chart without values. */
export const Y_AXIS_CONFIG = { MIN: 500, MAX: 1500, INTERVAL: 250 }

export const TOOLTIP_CONFIG = { MAX_WIDTH: 250, MIN_WIDTH: 200, HEIGHT: 150, OFFSET_X: 10, OFFSET_Y: 10, ARROW_SIZE: 8 }

export const CHART_STYLING = {
  SYMBOL_SIZE: 8,
  SYMBOL_SIZE_HIGHLIGHT: 10,
  ZEPHRA_BAR_WIDTH: 2,
  PROMOTED_BAR_WIDTH: 10,
  LINE_WIDTH: 2
}

/** The colours of the performance graph. */
export const CHART_COLORS = {
  LINE: blue[50],
  LINE_SHADOW: '#144386',
  AREA: 'rgba(0, 113, 234, 0.3)',
  HIGHLIGHT_BORDER: blue[50],
  HIGHLIGHT_BACKGROUND: gray[0],
  AXIS_LABEL: gray[40],
  SPLIT_LINE: gray[10],
  ZEPHRA_PRO_START: purple[50],
  ZEPHRA_START: purple[50],
  PROMOTED_START: gold[30],
  GRADIENT_END: gray[0]
}
