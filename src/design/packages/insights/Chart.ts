/*
 * Builds the chart and its plot from the insights table entry.
 */
import { createChart } from '../../chart/createChart'
import { packages } from '../table'

export { useLinearGradient } from '../../chart/useLinearGradient'
export const { Chart, Plot } = createChart(packages.insights)
