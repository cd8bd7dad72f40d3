/*
 * Keeps the last value of each node, and a finishing function for each running animation. The
 * animation's timer calls that function with true, `stopAnimation` with false.
 */
import type { Engine, Globals } from '../Engine'
import { noOps } from './fakeModule'

/** Doesn't move any views, but calls back on time when an animation ends. */
export function animated(engine: Engine): Globals {
  const values = new Map<number, number>()
  const running = new Map<number, (finished: boolean) => void>()
  return {
    ...noOps('updateAnimatedNodeConfig', 'connectAnimatedNodes', 'disconnectAnimatedNodes', 'dropAnimatedNode'),
    ...noOps('connectAnimatedNodeToView', 'disconnectAnimatedNodeFromView', 'restoreDefaultValues'),
    ...noOps('addAnimatedEventToView', 'removeAnimatedEventFromView', 'setAnimatedNodeOffset'),
    ...noOps('startListeningToAnimatedNodeValue', 'stopListeningToAnimatedNodeValue', 'startOperationBatch'),
    ...noOps('flattenAnimatedNodeOffset', 'extractAnimatedNodeOffset', 'finishOperationBatch'),
    createAnimatedNode: (node: number, { value = 0 }: Globals) => values.set(node, value),
    setAnimatedNodeValue: (node: number, value: number) => values.set(node, value),
    getValue: (node: number, done: (value: number) => void) => engine.guard(done)(values.get(node) ?? 0),
    startAnimatingNode(id: number, node: number, { frames = [], iterations = 1, toValue }: Globals, done?: Ended) {
      // Removes itself first, so that a later stop finds nothing and the app hears of the end
      // once. A stopped animation leaves the node's value alone, as no values in between are
      // computed. `timer` is declared further down, which works because nothing calls this
      // function before that.
      running.set(id, finished => {
        running.delete(id)
        clearTimeout(timer)
        if (finished && toValue !== undefined) values.set(node, toValue)
        engine.guard(() => done?.(engine.copy({ finished, value: values.get(node) })))()
      })
      // A frame counts as 16 ms, so 30 frames end after 480 ms. Endless animations have negative
      // `iterations`: they get no timer, and run until they are stopped.
      const timer = iterations < 0 ? undefined : setTimeout(() => running.get(id)?.(true), frames.length * 16)
    },
    stopAnimation: (id: number) => running.get(id)?.(false)
  }
}

type Ended = (result: { finished: boolean; value?: number }) => void
