import type { ActionOf } from './actions'

/** A pure function for each action of a slice. */
export type Operations<State, Payloads> = {
  [T in keyof Payloads]: (state: State, action: { payload: Payloads[T] }) => State
}

/** Creates a slice's reducer from its operations. Ignores the actions of other slices. */
export const createReducer =
  <State, Payloads>(operations: Operations<State, Payloads>) =>
  (state: State, action: ActionOf<Payloads>): State => {
    const { type, payload } = action as { type: keyof Payloads; payload: Payloads[keyof Payloads] }
    return Object.hasOwn(operations, type) ? operations[type](state, { payload }) : state
  }
