import type { ValidationRules } from '../../tables/FieldConfig'

export type InputKind = ValidationRules['type'] | 'text'

/** What of a typed text may stand in a field of this kind. */
export function sanitiseInput(text: string, kind: InputKind = 'text'): string {
  if (kind === 'integer') return text.replace(/\D/g, '')
  if (kind !== 'numeric' && kind !== 'number') return text
  const [whole = '', ...fraction] = text.replace(/[^\d.]/g, '').split('.')
  return fraction.length > 0 ? `${whole}.${fraction.join('')}` : whole
}
