import type { View } from './Views'

const lengths =
  /^((min|max)(Width|Height)|width|height|(margin|padding)\w*|top|left|right|bottom|inset|\w*[gG]ap|flexBasis|fontSize|lineHeight)$/

/** What phones refuse or draw wrongly, and browsers do not mind. */
export function* complaints(view: View, parent?: View): Generator<string> {
  const { name, props, children } = view
  const isInText = parent && isTextual(parent)
  if (name === 'RCTRawText' && !isInText) yield `The text "${props.text}" lies in ${parent?.name}, not in a <Text>`
  if (isInText && !isTextual(view)) yield `A ${name} in a text is held to one line of it: ${contents(view)}`
  for (const [key, value] of Object.entries(props)) {
    if (typeof value === 'number' && !Number.isFinite(value)) yield `${name} has ${key}: ${value}`
    if (typeof value === 'string' && lengths.test(key) && !/^(-?[\d.]+%|auto)$/.test(value)) {
      yield `${name} has ${key}: "${value}", which is no length on phones`
    }
  }
  for (const child of children) yield* complaints(child, view)
}

const isTextual = ({ name }: View) => /^RCT(Text|VirtualText|RawText)$/.test(name)
const contents = ({ props, children }: View): string => props.text ?? children.map(contents).join('')
