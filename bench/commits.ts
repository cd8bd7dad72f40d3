// React tells its developer tools of every commit, also in release builds, if they are there when it loads.
interface Fiber {
  type: unknown
  flags: number
  memoizedProps: unknown
  /** The element, where it is one. */
  stateNode: unknown
  alternate: Fiber | null
  child: Fiber | null
  sibling: Fiber | null
}

type Drawn = (component: unknown, props: unknown, fiber: Fiber) => void

const hasRun = 1
const followers = new Set<Drawn>()

/** What has its children from before was not drawn, nor was anything in it. */
function walk(fiber: Fiber | null, tell: Drawn) {
  for (let each = fiber; each; each = each.sibling) {
    if (each.flags & hasRun) tell(each.type, each.memoizedProps, each)
    if (each.child !== each.alternate?.child) walk(each.child, tell)
  }
}

export const hook = {
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberUnmount: () => undefined,
  onCommitFiberRoot(_renderer: number, { current }: { current: Fiber }) {
    for (const tell of followers) walk(current, tell)
  }
}

/** Tells of each component that is drawn, until the answer is called. */
export function followCommits(tell: Drawn): () => void {
  followers.add(tell)
  return () => followers.delete(tell)
}

/** The first element of what a component has drawn, if there is any. */
export function elementOf({ type, stateNode, child }: Fiber): Element | undefined {
  if (typeof type === 'string') return stateNode as Element
  for (let each = child; each; each = each.sibling) {
    const element = elementOf(each)
    if (element) return element
  }
  return undefined
}
