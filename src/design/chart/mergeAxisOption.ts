import { isRecord } from '@platform/network/isRecord'

const fieldsOf = (value: unknown): Record<string, unknown> => (isRecord(value) ? value : {})

/**
 * Merges a screen's options for the x axis with the defaults. `axisLabel` and `axisLine` are merged, too, instead of
 * being replaced. `interval` also applies to the labels.
 */
export function mergeXAxisOption(base: unknown, override?: unknown): unknown {
  if (override === undefined) return base
  if (!isRecord(override)) return override
  const { axisLabel, axisLine } = fieldsOf(base)
  return {
    ...fieldsOf(base),
    ...override,
    axisLabel: {
      ...fieldsOf(axisLabel),
      ...fieldsOf(override.axisLabel),
      ...(override.interval !== undefined && { interval: override.interval })
    },
    axisLine: {
      ...fieldsOf(axisLine),
      ...fieldsOf(override.axisLine),
      lineStyle: { ...fieldsOf(fieldsOf(axisLine).lineStyle), ...fieldsOf(fieldsOf(override.axisLine).lineStyle) }
    }
  }
}

export function mergeYAxisOption(base: unknown, override?: unknown): unknown {
  if (override === undefined) return base
  return isRecord(override) ? { ...fieldsOf(base), ...override } : override
}
