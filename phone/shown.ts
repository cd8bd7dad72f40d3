import type { View } from './Views'

type Words = string | RegExp

type Role = 'button' | 'tab' | 'radio' | 'checkbox' | 'switch' | 'header' | 'link'

/** How to find a view: by its testID, its text, its label, or its role and name, such as `{ button: 'Next' }`. */
export type ViewQuery = Words | { text: Words } | { label: Words } | Partial<Record<Role, Words>>

interface Shown {
  view: View
  takesTouches: boolean
  /** Ancestors of the view, the innermost last. */
  around: View[]
}

/**
 * Returns the view that an agent would find. With a testID, this is the first match, as in a list. With a text, it is
 * the last, because views in front come last. With `near`, it is the match closest to that view.
 */
export function find(roots: View[], what: ViewQuery | ((view: View) => boolean), near?: ViewQuery): View | undefined {
  const isWanted = typeof what === 'function' ? what : (view: View) => fits(view, what)
  const all = shown(roots)
  const found = all.filter(({ view }) => isWanted(view))
  if (near !== undefined) {
    const place = all.findLast(({ view }) => fits(view, near))?.around ?? []
    const closest = place.findLast(around => found.some(each => each.around.includes(around)))
    return found.find(({ around }) => closest && around.includes(closest))?.view
  }
  if (typeof what === 'string' || what instanceof RegExp) found.reverse()
  return (found.findLast(({ takesTouches }) => takesTouches) ?? found.at(-1))?.view
}

export const nameOf = (what: ViewQuery): string =>
  typeof what === 'string' || what instanceof RegExp ? `the testID ${what}` : Object.entries(what).flat().join(' ')

export const isScroller = ({ name, props }: View) =>
  /ScrollView$/.test(name) && !/Horizontal/.test(name) && !props.horizontal

export const isField = ({ name }: View) => /TextInput/.test(name)

/** Returns the texts and fields on the screen, one per line. */
export const screenLines = (roots: View[]): string[] =>
  shown(roots).map(({ view }) => (isText(view) ? textOf(view) : isField(view) ? `[${view.props.text ?? ''}]` : ''))

function fits(view: View, what: ViewQuery): boolean {
  if (typeof what === 'string' || what instanceof RegExp) return matches(what, view.props.testID)
  const { accessibilityLabel: label, accessibilityRole, role = accessibilityRole } = view.props
  if ('label' in what) return matches(what.label, label)
  if ('text' in what) return isText(view) && matches(what.text, textOf(view))
  const [wanted, name] = Object.entries(what)[0] ?? []
  return role === wanted && name !== undefined && matches(name, label ?? textOf(view))
}

const matches = (wanted: Words, text: unknown) =>
  typeof text === 'string' && (typeof wanted === 'string' ? text === wanted : wanted.test(text))
const isText = ({ name }: View) => name === 'RCTText'
const textOf = ({ name, props, children }: View): string =>
  name === 'RCTRawText' ? (props.text ?? '') : children.map(textOf).join('')

function shown(roots: View[]): Shown[] {
  const walk = (view: View, isTouchable: boolean, around: View[]): Shown[] => {
    const { display, pointerEvents, activityState } = view.props
    if (display === 'none' || activityState === 0) return []
    const takesTouches = isTouchable && pointerEvents !== 'none'
    const self = { view, takesTouches, around }
    if (isText(view)) return [self]
    // In a stack of screens, only the last one is visible.
    const screens = view.name === 'RNSScreenStack' ? view.children.filter(({ name }) => name === 'RNSScreen') : []
    const below = view.children.filter(child => !screens.includes(child) || child === screens.at(-1))
    return [
      self,
      ...below.flatMap(child => walk(child, takesTouches && pointerEvents !== 'box-only', [...around, view]))
    ]
  }
  return roots.flatMap(root => walk(root, true, []))
}
