import type { Glyph } from '@vimble/icon/Glyph'

export interface BreakdownRow {
  icon: Glyph
  label: string
  total: number
  /** Width of the bar, in percent. */
  percentage: number
  /** The share as a string, such as "12.5%". */
  percentageLabel: string
}

export function createProgressBarData(icon: Glyph, label: string, count: number, total: number): BreakdownRow {
  const share = total > 0 ? (count / total) * 100 : 0
  return { icon, label, total: count, percentage: Math.round(share), percentageLabel: `${share.toFixed(1)}%` }
}
