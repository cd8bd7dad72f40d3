import { createChart } from '../../chart/createChart'
import { packages } from '../table'

export const { Chart, Plot } = createChart(packages.sharedFeatures)
