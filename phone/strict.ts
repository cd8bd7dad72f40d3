/*
 * Walks a tree of rendered views and yields a readable message for each problem. `renderErrors`
 * checks a view against its parent, then its accessibility and its props, and then descends into
 * its children. Both checks are generators, so the messages come in tree order, a parent's before
 * its children's, and nothing runs until the caller iterates.
 */
import type { View } from './Views'

/**
 * Names of props that hold a length. Styles such as `paddingLeft` or `rowGap` match through the
 * wildcards.
 */
const lengths =
  /^((min|max)(Width|Height)|width|height|(margin|padding)\w*|top|left|right|bottom|inset|\w*[gG]ap|flexBasis|fontSize|lineHeight)$/

/** Finds what phones reject or render wrongly, although browsers accept it. */
export function* renderErrors(view: View, parent?: View): Generator<string> {
  const { name, props, children } = view
  const isInText = parent && isTextual(parent)
  // Raw text without a parent is reported too.
  if (name === 'RCTRawText' && !isInText) yield `The text "${props.text}" is in ${parent?.name} instead of a <Text>`
  if (isInText && !isTextual(view)) yield `A ${name} inside a text is cut to the height of one line: ${contents(view)}`
  yield* accessibilityErrors(view, isInText)
  for (const [key, value] of Object.entries(props)) {
    if (typeof value === 'number' && !Number.isFinite(value)) yield `${name} has ${key}: ${value}`
    // Strings must be a percentage or "auto": "50%" passes, while "12px" and even "12" are
    // reported. Numbers are only checked for being finite.
    if (typeof value === 'string' && lengths.test(key) && !/^(-?[\d.]+%|auto)$/.test(value)) {
      yield `${name} has ${key}: "${value}", which phones don’t accept as a length`
    }
  }
  for (const child of children) yield* renderErrors(child, view)
}

/** Finds what phones' screen readers don't announce, or can't press. */
function* accessibilityErrors(view: View, isInText = false): Generator<string> {
  const { name, props, handle } = view
  const role = props.role ?? props.accessibilityRole
  // React Native doesn't pass these on to the native view, so read them from the component's own props.
  const { 'aria-live': live, 'aria-pressed': pressed, 'aria-current': current } = handle.memoizedProps ?? {}
  if (live) yield `${name} has aria-live, which phones ignore: ${contents(view)}`
  // `false` counts as a state as well, so a button with `aria-pressed={false}` also needs
  // `selected` in its accessibility state.
  if ((pressed ?? current) !== undefined && props.accessibilityState?.selected === undefined) {
    yield `Screen readers on phones don’t announce that ${name} is selected: ${props.accessibilityLabel ?? contents(view)}`
  }
  if (props.role === 'slider') yield `${name} has the role "slider", which can’t be adjusted on iPhones`
  if (isInText && props.isPressable && role && role !== 'link') {
    yield `Android's screen reader can't press a ${role} inside a text: ${contents(view)}`
  }
}

const isTextual = ({ name }: View) => /^RCT(Text|VirtualText|RawText)$/.test(name)
/**
 * A view's own text wins, even if it is empty. Otherwise the texts of its descendants are joined
 * in order.
 */
export const contents = ({ props, children }: View): string => props.text ?? children.map(contents).join('')
