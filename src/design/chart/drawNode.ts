import { color } from 'echarts/core'
import { createElement, memo, type ReactElement } from 'react'
import { tagOf } from './tagOf'

/** A vector element computed by the charting library. */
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
      // Drop `pointer-events`, because the plot handles all touches, and the library's internal `ecmeta_` attributes.
      .filter(([name]) => name !== 'pointer-events' && !name.startsWith('ecmeta_'))
      .map(([name, value]) => [camelCase(name), name === 'style' ? styleOf(String(value)) : value])
  )
  if (tag !== 'stop') return props
  // Phones ignore the alpha of gradient colours, and can't parse what the library writes for "transparent".
  const [red, green, blue, opacity] = color.parse(String(props.stopColor)) ?? [0, 0, 0, 0]
  return { stopOpacity: opacity, ...props, stopColor: `rgb(${red},${green},${blue})` }
}

/** Memoised, because phones are slow to render hundreds of shapes again when only the highlight changes. */
const Shape = memo(({ tag, ...props }: { tag: string; children?: string }) => createElement(tagOf(tag), props))

export function drawNode(node: VectorNode): ReactElement {
  const { tag, key, children, text } = node
  const props = { key, ...propsOf(node) }
  return children
    ? createElement(tagOf(tag), props, children.map(drawNode))
    : createElement(Shape, { tag, ...props }, text)
}
