import { color } from 'echarts/core'
import { createElement, memo, type ReactElement } from 'react'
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

function propsOf({ tag, attrs }: VectorNode) {
  const props = Object.fromEntries(
    Object.entries(attrs)
      // The plot takes all touches; the rest are the library's notes for itself.
      .filter(([name]) => name !== 'pointer-events' && !name.startsWith('ecmeta_'))
      .map(([name, value]) => [camelCase(name), name === 'style' ? styleOf(String(value)) : value])
  )
  if (tag !== 'stop') return props
  // Phones ignore the opacity inside a gradient's colours, and "transparent" comes as a colour that nobody knows.
  const [red, green, blue, opacity] = color.parse(String(props.stopColor)) ?? [0, 0, 0, 0]
  return { stopOpacity: opacity, ...props, stopColor: `rgb(${red},${green},${blue})` }
}

/** Most shapes stay as they are when a point is highlighted, and phones are slow to draw hundreds again. */
const Shape = memo(({ tag, ...props }: { tag: string; children?: string }) => createElement(tagOf(tag), props))

export function drawNode(node: VectorNode): ReactElement {
  const { tag, key, children, text } = node
  const props = { key, ...propsOf(node) }
  return children
    ? createElement(tagOf(tag), props, children.map(drawNode))
    : createElement(Shape, { tag, ...props }, text)
}
