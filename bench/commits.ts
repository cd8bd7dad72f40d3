// React reports every commit to its developer tools, even in release builds, if their hook exists when React loads.
interface Fiber {
  type: unknown
  flags: number
  memoizedProps: unknown
  /** The DOM element, if the fiber is one. */
  stateNode: unknown
  alternate: Fiber | null
  child: Fiber | null
  sibling: Fiber | null
}

type OnRender = (component: unknown, props: unknown, fiber: Fiber) => void

const performedWork = 1
const observers = new Set<OnRender>()

/** Skips subtrees that still have their previous children, because nothing in them has rendered. */
function walk(fiber: Fiber | null, onRender: OnRender) {
  for (let each = fiber; each; each = each.sibling) {
    if (each.flags & performedWork) onRender(each.type, each.memoizedProps, each)
    if (each.child !== each.alternate?.child) walk(each.child, onRender)
  }
}

export const hook = {
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberUnmount: () => undefined,
  onCommitFiberRoot(_renderer: number, { current }: { current: Fiber }) {
    for (const onRender of observers) walk(current, onRender)
  }
}

/** Calls `onRender` for each rendered component. Returns a function that stops this. */
export function observeRenders(onRender: OnRender): () => void {
  observers.add(onRender)
  return () => observers.delete(onRender)
}

/** Returns the first DOM element that a component has rendered, if any. */
export function elementOf({ type, stateNode, child }: Fiber): Element | undefined {
  if (typeof type === 'string') return stateNode as Element
  for (let each = child; each; each = each.sibling) {
    const element = elementOf(each)
    if (element) return element
  }
  return undefined
}
