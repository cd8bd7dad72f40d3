import type { Engine, Globals } from '../Engine'
import type { View, Views } from '../Views'
import { noOps } from './fakeModule'

type Emit = (event: string, values: unknown) => void

/** States of a gesture, numbered as in the gesture library. */
const [undetermined, began, active, ended] = [0, 2, 4, 5]
const touchesDown = 1

/** Recognizes the gestures that the app waits for, as native code does on phones. Views don't receive these touches. */
export class Gestures {
  readonly #handlers = new Map<number, { name: string; enabled?: boolean; view?: number }>()

  constructor(
    readonly engine: Engine,
    readonly views: Views,
    readonly emit: Emit
  ) {}

  get module(): Globals {
    return {
      ...noOps('install', 'flushOperations'),
      createGestureHandler: (name: string, handler: number, { enabled }: Globals) =>
        this.#handlers.set(handler, { name, enabled }),
      attachGestureHandler: (handler: number, view: number) => this.#change(handler, { view }),
      setGestureHandlerConfig: (handler: number, { enabled }: Globals) => this.#change(handler, { enabled }),
      updateGestureHandler: (handler: number, { enabled }: Globals) => this.#change(handler, { enabled }),
      dropGestureHandler: (handler: number) => this.#handlers.delete(handler)
    }
  }

  /** Sends a tap. Returns whether a gesture has handled it. */
  press(view: View): boolean {
    const button = this.#find(view, 'NativeViewGestureHandler')
    const touch = this.#find(view, 'LongPressGestureHandler')
    if (!button || !touch) return false
    const point = { id: 0, ...pointAt(0) }
    this.#changeState(button, undetermined, began)
    this.#emitEvent('Event', touch, { eventType: touchesDown, allTouches: [point], changedTouches: [point] })
    this.#changeState(button, began, active)
    this.#changeState(button, active, ended)
    return true
  }

  /** Drags a list item to another position, `places` further down. Returns whether it can be dragged. */
  drag(view: View, places: number): boolean {
    const handler = this.#find(view, 'PanGestureHandler')
    if (!handler) return false
    const distance = places * this.#layOutList(view)
    this.#changeState(handler, undetermined, began, pointAt(0))
    this.#changeState(handler, began, active, pointAt(0))
    this.#emitEvent('Event', handler, { state: active, ...pointAt(distance) })
    this.#changeState(handler, active, ended, pointAt(distance))
    return true
  }

  #change(handler: number, changes: object) {
    Object.assign(this.#handlers.get(handler) ?? {}, changes)
  }

  /** Returns the innermost handler of that kind around a view. */
  #find(view: View, name: string) {
    for (const { tag } of this.views.around(view)) {
      for (const [handler, each] of this.#handlers) {
        if (each.view === tag && each.name === name && each.enabled !== false) return handler
      }
    }
    return
  }

  /** Lays out the list's items one below the other. Returns the height of one. */
  #layOutList(view: View): number {
    const isItem = ({ props }: View) => Boolean(props.onLayout)
    const list = this.views.around(view).find(({ children }) => children.filter(isItem).length > 1)
    const items = list?.children.filter(isItem) ?? []
    const [width, height] = [390, 60]
    const place = (each: View, y: number, tall: number) =>
      this.views.send(each, 'topLayout', { layout: { x: 0, y, width, height: tall } })
    if (list) place(list, 0, items.length * height)
    for (const [index, item] of items.entries()) place(item, index * height, height)
    return height
  }

  #changeState(handler: number, oldState: number, state: number, point = pointAt(0)) {
    this.#emitEvent('StateChange', handler, { oldState, state, ...point })
  }

  #emitEvent(kind: string, handlerTag: number, event: object) {
    const values = this.engine.copy({ handlerTag, numberOfPointers: 1, ...event })
    this.engine.guard(this.emit)(`onGestureHandler${kind}`, values)
  }
}

const pointAt = (distance: number) => ({ x: 5, y: 5 + distance, absoluteX: 105, absoluteY: 305 + distance })
