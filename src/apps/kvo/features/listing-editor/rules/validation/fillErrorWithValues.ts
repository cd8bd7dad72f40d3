import { numberSeparatorFormatter } from '../../../../base/formats/numbers'

/** Replaces "{0}" with the field's label, and "{1}" with the value. If `type` is "price", adds thousands separators. */
export function fillErrorWithValues(template: string, label: string, value?: unknown, type?: string): string {
  const named = template.replace('{0}', () => label)
  if (!value) return named
  const text = type === 'price' ? numberSeparatorFormatter(String(value)) : String(value)
  return named.replace('{1}', () => text)
}
