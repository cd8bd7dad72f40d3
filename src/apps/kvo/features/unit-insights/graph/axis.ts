import { ChartType, IntentType } from '../data/choices'

interface Domain {
  min: number
  max: number
}

/** Returns the minimum step between axis labels, so that `formatPrice` doesn't round two to the same text. */
const minStep = (highest: number) => (highest >= 1_000_000 ? 10_000 : highest >= 100_000 ? 1000 : 0)

/** Returns a range with some space around the values, which can be divided into four round steps. */
export function calculateYAxisRange(lowest: number, highest: number): { yMin: number; yMax: number } {
  const margin = (highest - lowest || highest || 1) * 0.05
  const low = Math.max(0, lowest - margin)
  const high = highest + margin
  // From 1,000 on, the axis starts and ends at multiples of 100.
  const isLarge = high >= 1000
  const magnitude = 10 ** Math.floor(Math.log10((high - low) / 4))
  for (let scale = magnitude; ; scale *= 10) {
    for (const factor of [1, 2, 2.5, 5]) {
      const step = factor * scale
      if (isLarge && step < 25) continue
      const grid = isLarge ? Math.max(step, 100) : step
      const yMin = Math.floor(low / grid) * grid
      const yMax = yMin + 4 * step
      if (yMax >= high && step >= minStep(yMax)) return { yMin, yMax }
    }
  }
}

export function calculateYDomain(values: readonly number[], type: ChartType, intent?: IntentType): Domain {
  if (values.length === 0) return { min: 0, max: 0 }
  const lowest = Math.min(...values)
  const highest = Math.max(...values)
  if (type === ChartType.TransactionCount) return { min: 0, max: highest + 1 }
  if (intent === IntentType.Sale) {
    const { yMin, yMax } = calculateYAxisRange(lowest, highest)
    return { min: yMin, max: yMax }
  }
  return {
    min: lowest % 100 === 0 ? Math.max(0, lowest - 100) : Math.floor(lowest),
    max: highest % 100 === 0 ? highest : Math.ceil(highest)
  }
}

/** Returns the five values to label on the vertical axis. */
export function tickValues({ min, max }: Domain, type: ChartType): number[] {
  const ticks = (first: number, step: number) => [0, 1, 2, 3, 4].map(index => first + index * step)
  if (type === ChartType.TransactionCount)
    return ticks(min, Math.ceil((max - min) / 4)).map(value => Math.min(value, max))
  if (max < 1000) return ticks(min, (max - min) / 4).map(Math.round)
  const first = Math.floor(min / 100) * 100
  const last = Math.ceil(max / 100) * 100
  return ticks(first, (last - first) / 4).map(Math.round)
}

/** Returns the range of the vertical axis, and the unrounded interval between its labels. */
export function yAxisOf(values: readonly number[], type: ChartType, intent?: IntentType) {
  const [min = 0, second = 0, , , last = 0] = tickValues(calculateYDomain(values, type, intent), type)
  const max = Math.max(last, min + 1)
  return { min, max, interval: type === ChartType.TransactionCount ? second - min : (max - min) / 4 }
}
