import { isValidElement, type ReactNode } from 'react'

const MAX_LABEL_LIMIT = 30
const MAX_LABEL_LENGTH = 27

/** Returns the plain text of a label. */
export function textOf(label: ReactNode): string {
  if (typeof label === 'string' || typeof label === 'number') return String(label)
  if (Array.isArray(label)) return label.map(textOf).join('')
  return isValidElement<{ children?: ReactNode }>(label) ? textOf(label.props.children) : ''
}

/** Truncates long labels, which then lose their formatting. Short labels are returned unchanged. */
export function formatLabel(label: ReactNode): ReactNode {
  const text = textOf(label)
  if (text.length <= MAX_LABEL_LIMIT) return label
  // Truncation may split an emoji, so remove a lone half of a surrogate pair at the end.
  return `${text.slice(0, MAX_LABEL_LENGTH).replace(/[\uD800-\uDBFF]$/, '')}...`
}
