import type { LayoutChangeEvent, View } from 'react-native'
import { AppActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { Layout, ScrollTarget } from '../store/states'

type Measurable = Pick<View, 'measureInWindow'>

const fieldViews = new WeakMap<Lcv3Store, Map<ScrollTarget, Measurable>>()

/** Remembers a field's view and layout, so that the flow can scroll to it. */
export function handleLayout(store: Lcv3Store, field: ScrollTarget, event: LayoutChangeEvent): void {
  const { layout, target } = event.nativeEvent as LayoutChangeEvent['nativeEvent'] & { target?: unknown }
  const views = fieldViews.get(store) ?? new Map<ScrollTarget, Measurable>()
  // In browsers, `currentTarget` is missing, and `nativeEvent.target` is the view.
  fieldViews.set(store, views.set(field, (event.currentTarget ?? target) as Measurable))
  store.appDispatch({ type: AppActions.UpdateFieldPosition, payload: { field, layout } })
}

const measure = (view: Measurable) =>
  new Promise<Layout>(resolve => view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })))

/**
 * Finds a field's view and its offset within the scroll content. Measures the view, because its layout is relative to
 * the field's group, and browsers send no layout event when a field only moves.
 */
export async function findField(store: Lcv3Store, field: ScrollTarget, content: Measurable) {
  const view = fieldViews.get(store)?.get(field)
  if (!view) return undefined
  const [contentLayout, fieldLayout] = await Promise.all([measure(content), measure(view)])
  // Unmounted fields have no height.
  return fieldLayout.height > 0 ? { view, top: fieldLayout.y - contentLayout.y } : undefined
}
