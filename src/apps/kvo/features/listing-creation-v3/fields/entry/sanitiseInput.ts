import type { ValidationRules } from '../../tables/FieldConfig'

export type InputKind = ValidationRules['type'] | 'text'

/** Removes the characters that a field of this kind doesn't accept. */
export function sanitiseInput(text: string, kind: InputKind = 'text'): string {
  if (kind === 'integer') return text.replace(/\D/g, '')
  if (kind !== 'numeric' && kind !== 'number') return text
  const [whole = '', ...fraction] = text.replace(/[^\d.]/g, '').split('.')
  return fraction.length > 0 ? `${whole}.${fraction.join('')}` : whole
}
