import { createElement, type ReactElement } from 'react'
import { tagOf } from './tagOf'

/** One element of the charting library's drawing. */
export interface VectorNode {
  tag: string
  key: string
  attrs: Record<string, string | number | boolean | undefined>
  children?: VectorNode[]
  text?: string
}

const camelCase = (name: string) => name.replace(/[:-](\w)/g, (_, letter) => letter.toUpperCase())

const styleOf = (text: string) =>
  Object.fromEntries(
    text
      .split(';')
      .map(rule => rule.split(':'))
      .filter(rule => rule.length === 2)
      .map(([name = '', value = '']) => [camelCase(name.trim()), value.trim()])
  )

export function drawNode({ tag, key, attrs, children, text }: VectorNode): ReactElement {
  const props = Object.entries(attrs)
    // The plot takes all touches; the rest are the library's notes for itself.
    .filter(([name]) => name !== 'pointer-events' && !name.startsWith('ecmeta_'))
    .map(([name, value]) => [camelCase(name), name === 'style' ? styleOf(String(value)) : value])
  return createElement(tagOf(tag), { key, ...Object.fromEntries(props) }, text ?? children?.map(drawNode))
}
