import { isValidElement, type ReactNode } from 'react'

const MAX_LABEL_LIMIT = 30
const MAX_LABEL_LENGTH = 27

/** What a label says, without its elements. */
export function textOf(label: ReactNode): string {
  if (typeof label === 'string' || typeof label === 'number') return String(label)
  if (Array.isArray(label)) return label.map(textOf).join('')
  return isValidElement<{ children?: ReactNode }>(label) ? textOf(label.props.children) : ''
}

/** A short label stays what it is, with its elements and their styles; a long one becomes the start of its text. */
export function formatLabel(label: ReactNode): ReactNode {
  const text = textOf(label)
  if (text.length <= MAX_LABEL_LIMIT) return label
  // The cut may fall into the middle of an emoji, and half of one is no character.
  return `${text.slice(0, MAX_LABEL_LENGTH).replace(/[\uD800-\uDBFF]$/, '')}...`
}
