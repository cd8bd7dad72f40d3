/*
 * Plays the native side of React Native's renderer. React builds trees of plain objects through
 * `nativeFabricUIManager`, and each finished tree replaces `roots`. A timer then starts a layout
 * pass, which sends the events that native views would send on their own, for example when a modal
 * opens or an image loads. Simulated touches and scrolling reach React the same way, through the
 * handler that it registers. Re-rendering copies views, so a view is recognised by its tag, not by
 * object identity.
 */
import type { Platform } from './builds'
import type { Engine, Globals } from './Engine'
import { insets, screen } from './native/reactNative'
import { Windows } from './native/Windows'
import { renderErrors } from './strict'

export interface View {
  tag: number
  name: string
  props: Globals
  children: View[]
  /** React's reference to the view, to which events are sent. */
  handle: Globals
}

type Dispatch = (handle: object, type: string, event: object) => void

/** The views that React renders. They have no pixels and hardly any sizes, but receive events like native views. */
export class Views {
  roots: View[] = []
  /** Name of the view that handled the last touch. */
  #touchHandler = ''
  /**
   * Undefined until React registers its handler. Events sent before that are dropped.
   */
  #dispatch?: Dispatch
  readonly #reportedErrors = new Set<string>()
  /**
   * Tags of the views that have had their first events. Tags survive cloning, so a re-rendered
   * view doesn't get these events again.
   */
  readonly #laidOut = new Set<number>()
  #isWaiting = false

  /** Undefined on Android, because only iOS restricts when windows can open. */
  readonly windows?: Windows

  constructor(
    readonly engine: Engine,
    platform: Platform
  ) {
    if (platform === 'ios') this.windows = new Windows(engine, this)
    // Keeps the tag and handle, but starts without children unless `changes` contains some: React
    // appends the new ones afterwards.
    const clone = (view: View, changes: Partial<View>): View => ({ ...view, children: [], ...changes })
    const withProps = (view: View, props: Globals) => ({ props: { ...view.props, ...props } })

    // Has to be in place before the bundle runs, which is why `Phone` creates the views first.
    engine.globals.nativeFabricUIManager = {
      createNode: (tag: number, name: string, _root: number, props: Globals | null, handle: Globals): View => ({
        tag,
        name,
        props: props ?? {},
        handle,
        children: []
      }),
      cloneNodeWithNewChildren: (view: View) => clone(view, {}),
      // Copies the array, because `appendChild` changes it in place and would otherwise alter the
      // tree on the screen, too.
      cloneNodeWithNewProps: (view: View, props: Globals) =>
        clone(view, { ...withProps(view, props), children: [...view.children] }),
      cloneNodeWithNewChildrenAndProps: (view: View, props: Globals) => clone(view, withProps(view, props)),
      createChildSet: (): View[] => [],
      appendChild: (parent: View, child: View) => parent.children.push(child),
      appendChildToSet: (set: View[], child: View) => set.push(child),
      completeRoot: (_root: number, set: View[]) => this.#commit(set),
      registerEventHandler: (dispatch: Dispatch) => {
        this.#dispatch = dispatch
      },
      ...this.dom,
      dispatchCommand: (view: View, command: string, [x = 0, y = 0]: number[] = []) => {
        // Native code responds later, never during the call.
        if (command === 'focus' || command === 'blur') setTimeout(() => this.send(view, `top${capital(command)}`))
        if (command === 'scrollTo') setTimeout(() => this.scroll(view, { x, y }))
        if (command.startsWith('setPage')) setTimeout(() => this.send(view, 'topPageSelected', { position: x }))
      },
      setIsJSResponder: (view: View, isResponder: boolean) => {
        // React calls this while it handles a touch. `#touch` reads the name right after sending
        // the event.
        if (isResponder) this.#touchHandler = view.name
      },
      configureNextLayoutAnimation: (_config: object, ended: () => void) => void setTimeout(engine.guard(ended)),
      findShadowNodeByTag_DEPRECATED: (wanted: number) => this.all().find(({ tag }) => tag === wanted),
      sendAccessibilityEvent() {},
      unstable_DefaultEventPriority: 0,
      unstable_DiscreteEventPriority: 1,
      unstable_ContinuousEventPriority: 2,
      unstable_IdleEventPriority: 3,
      unstable_getCurrentEventPriority: () => 0
    }
  }

  /** Functions with which scripts read and change views directly. */
  get dom(): Globals {
    const measure = (view: View, done: (...numbers: number[]) => void) => {
      const { width, height } = this.frameOf(view)
      done(0, 0, width, height, 0, 0)
    }
    // React may pass a view that has re-rendered since.
    const newest = (view: View) => this.all().find(({ tag }) => tag === view.tag) ?? view
    const size = ({ width, height }: { width: number; height: number }) => this.engine.copy([width, height])
    return {
      measure,
      measureInWindow: measure,
      // Ignores the ancestor: every view reports the position 0, 0.
      measureLayout: (view: View, _to: View, _failed: () => void, done: () => void) => measure(view, done),
      getBoundingClientRect: (view: View) =>
        this.engine.copy([0, 0, this.frameOf(view).width, this.frameOf(view).height]),
      getInnerSize: (view: View) => size(this.frameOf(view)),
      getScrollPosition: () => this.engine.copy([0, 0]),
      // Changes the view in place without a commit, so no layout pass follows.
      setNativeProps: (view: View, props: Globals) => void Object.assign(newest(view).props, props),
      // Compares tags, because the parent may hold a newer copy of the view. A root has no parent
      // here and gives undefined.
      getParentNode: ({ tag }: View) =>
        this.all().find(({ children }) => children.some(each => each.tag === tag))?.handle,
      getChildNodes: (view: View) =>
        this.engine.globals.Array.from(newest(view).children, ({ handle }: View) => handle),
      linkRootNode() {}
    }
  }

  send(view: View, type: string, event: object = {}): void {
    // The guard turns an error in a handler into a reported one, and drops events once the app has
    // ended.
    this.engine.guard(() => this.#dispatch?.(view.handle, type, event))()
  }

  /** Taps a view, or its children if the view doesn't handle touches. Returns whether anything did. */
  press(view: View): boolean {
    const around = this.around(view)
    // The path starts at the view, so the last match is the outermost view that lets touches
    // through. With [text, icon, overlay, button] and `none` on the overlay, the index is 2 and
    // the button at 3 gets the touch. If a root is transparent, nothing lies behind it and the
    // press fails.
    const transparent = around.findLastIndex(({ props }) => props.pointerEvents === 'none')
    if (transparent < 0) return this.#pressWithin(view)
    // The touch falls through to the view behind.
    const under = around[transparent + 1]
    return under !== undefined && this.#touch(under)
  }

  #pressWithin(view: View): boolean {
    if (view.name === 'RCTRawText' || view.props.pointerEvents === 'none') return false
    // Tries the view before its children and stops at the first that handles the touch, so one
    // press triggers no more than one handler.
    return this.#touch(view) || view.children.some(child => this.#pressWithin(child))
  }

  #touch(view: View): boolean {
    const touch = { identifier: 0, pageX: 5, pageY: 5, locationX: 5, locationY: 5, timestamp: performance.now() }
    const send = (type: string, touches: object[]) =>
      this.send(view, type, { ...touch, touches, changedTouches: [touch] })
    // Cleared first, because React only reports a view that takes the touch. Otherwise, the name
    // from an earlier touch would count as success.
    this.#touchHandler = ''
    send('topTouchStart', [touch])
    // A list that has just scrolled takes the first touch for itself, so the agent has to press again.
    const isHandled = this.#touchHandler !== '' && !/ScrollView$/.test(this.#touchHandler)
    // Sent even if nothing took the touch, so that it is over before the next view is tried. No
    // touches remain once the finger is lifted.
    send('topTouchEnd', [])
    return isHandled
  }

  scroll(view: View, contentOffset: { x: number; y: number }): void {
    // The content is ten screens high. `Phone.scrollToEnd` scrolls by nine, and with the one that
    // is visible, this reaches the end exactly.
    const event = {
      contentOffset,
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      contentSize: { width: screen.width, height: 10 * screen.height },
      layoutMeasurement: screen,
      zoomScale: 1
    }
    for (const type of ['topScrollBeginDrag', 'topScroll', 'topScrollEndDrag', 'topMomentumScrollEnd']) {
      this.send(view, type, event)
    }
  }

  all(): View[] {
    const below = (view: View): View[] => [view, ...view.children.flatMap(below)]
    return this.roots.flatMap(below)
  }

  /** Returns the view and its ancestors, the innermost first. */
  around(view: View): View[] {
    // Searches downwards and adds each ancestor on the way back, which puts the innermost first. A
    // view that is no longer on the screen gives an empty path.
    const path = (from: View): View[] | undefined => {
      if (from.tag === view.tag) return [from]
      for (const child of from.children) {
        const found = path(child)
        if (found) return [...found, from]
      }
      return
    }
    for (const root of this.roots) {
      const found = path(root)
      if (found) return found
    }
    return []
  }

  frameOf({ name, props }: View) {
    // Guesses the height from the name and style: a view with `flex: 1` is as high as the screen,
    // while one without `flex` or with 0 gets 60.
    const fills = /Scroll|Pager|Screen|SafeArea/.test(name) || props.flex > 0 || props.flexGrow > 0
    const height = fills ? screen.height : 60
    return { x: 0, y: 0, width: screen.width, height }
  }

  #commit(views: View[]) {
    // The new tree can be searched at once, while its events wait for the timer. Further commits
    // until then share one layout pass, which sees the latest tree.
    this.roots = views
    if (this.#isWaiting) return
    this.#isWaiting = true
    setTimeout(() => {
      // Reset before the pass, so that a commit caused by its events schedules another one.
      this.#isWaiting = false
      this.#layOut()
    })
  }

  #layOut() {
    for (const message of this.roots.flatMap(root => [...renderErrors(root)])) {
      // Reports each message once per start of the app, though the same fault shows up in every
      // pass.
      if (!this.#reportedErrors.has(message)) this.engine.reportError(message)
      this.#reportedErrors.add(message)
    }
    this.windows?.follow()
    for (const view of this.all()) {
      // On iOS, React Native keeps a modal until it is notified that the modal has closed.
      const isClosed = /ModalHostView$/.test(view.name) && view.props.visible === false
      // `delete` is true only for a modal that was open before, so it is dismissed once.
      // Forgetting its tag lets it get `topShow` again when it reopens.
      if (isClosed && this.#laidOut.delete(view.tag)) this.send(view, 'topDismiss')
      if (isClosed || this.#laidOut.has(view.tag)) continue
      this.#laidOut.add(view.tag)
      if (/ModalHostView$/.test(view.name)) this.send(view, 'topShow')
      if (view.name === 'RNCSafeAreaProvider') {
        this.send(view, 'topInsetsChange', { insets, frame: { x: 0, y: 0, ...screen } })
      }
      // Sent only in the first pass that includes the view. Later changes of its size aren't
      // announced.
      if (view.props.onLayout) this.send(view, 'topLayout', { layout: this.frameOf(view) })
      if (/_ExpoImage$|^RCTImageView$/.test(view.name)) {
        for (const type of ['topLoad', 'topDisplay']) this.send(view, type, { source: { width: 400, height: 300 } })
      }
    }
  }
}

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)
