import type { LayoutChangeEvent, View } from 'react-native'
import { AppActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { Layout, ScrollTarget } from '../store/states'

type Drawn = Pick<View, 'measureInWindow'>

/** What has been laid out, by visit. */
const drawn = new WeakMap<Lcv3Store, Map<ScrollTarget, Drawn>>()

/** Notes where a field lies, so that the flow can scroll to it. */
export function handleLayout(store: Lcv3Store, field: ScrollTarget, event: LayoutChangeEvent): void {
  const { layout, target } = event.nativeEvent as LayoutChangeEvent['nativeEvent'] & { target?: unknown }
  const views = drawn.get(store) ?? new Map<ScrollTarget, Drawn>()
  // Browsers name the view elsewhere than phones.
  drawn.set(store, views.set(field, (event.currentTarget ?? target) as Drawn))
  store.appDispatch({ type: AppActions.UpdateFieldPosition, payload: { field, layout } })
}

const placeOf = (view: Drawn) =>
  new Promise<Layout>(resolve => view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })))

/**
 * The view of a field, and its place in what scrolls. A layout is that within the field's group, and browsers do not
 * tell when a field has only moved.
 */
export async function findField(store: Lcv3Store, field: ScrollTarget, content: Drawn) {
  const view = drawn.get(store)?.get(field)
  if (!view) return undefined
  const [start, place] = await Promise.all([placeOf(content), placeOf(view)])
  // A field that is no longer drawn has no size.
  return place.height > 0 ? { view, top: place.y - start.y } : undefined
}
