import type { FieldName } from '@core/database/FieldName'
import type { FieldConfig } from '@core/database/fieldRules'
import { isRecord } from '@platform/network/isRecord'

type Draft = Readonly<Record<string, unknown>> | null | undefined
type Config = readonly FieldConfig[] | null | undefined

const member = (raw: unknown, name: string, otherwise: unknown) =>
  isRecord(raw) && name in raw ? raw[name] : otherwise

/**
 * Returns a function that checks whether a field is visible in the draft. Caches results, because fields share
 * conditions.
 */
export function visibilityIn(draft: Draft, config: Config): (field: FieldName) => boolean {
  const entries = new Map<string, FieldConfig>()
  for (const entry of config ?? []) if (!entries.has(entry.id)) entries.set(entry.id, entry)
  const cache = new Map<string, boolean>()

  function isVisible(field: string): boolean {
    const cached = cache.get(field)
    if (cached !== undefined) return cached
    const entry = entries.get(field)
    const result =
      draft !== null &&
      draft !== undefined &&
      entry !== undefined &&
      Object.entries(entry.dependencyMap ?? {}).every(meets) &&
      !Object.entries(entry.excludedFromMap ?? {}).some(excludes)
    cache.set(field, result)
    return result
  }

  const read = (field: string) => {
    const raw = draft?.[field]
    return { isAnswered: raw !== null && raw !== undefined, value: member(raw, 'value', raw), raw }
  }

  function meets([field, accepted]: [string, readonly unknown[]]): boolean {
    const { isAnswered, raw, ...own } = read(field)
    if (!isAnswered) return false
    const isShown = isVisible(field)
    const value = isShown ? own.value : ''
    const checked = isShown ? member(raw, 'isChecked', undefined) : false
    if (accepted.length === 0) return Boolean(value)
    const values = Array.isArray(value) ? value : [value]
    return [...values, checked].some(each => accepted.includes(each))
  }

  function excludes([field, excluded]: [string, readonly unknown[]]): boolean {
    const { isAnswered, value, raw } = read(field)
    if (!isAnswered || !isVisible(field)) return false
    const checked = member(raw, 'isChecked', undefined)
    if (excluded.length === 0) return Boolean(value) || Boolean(checked)
    return excluded.includes(value) || excluded.includes(checked)
  }

  return isVisible
}

export const isFieldVisible = (field: FieldName, draft: Draft, config: Config): boolean =>
  visibilityIn(draft, config)(field)
