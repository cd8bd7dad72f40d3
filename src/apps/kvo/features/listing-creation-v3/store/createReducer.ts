import type { ActionOf } from './actions'

/** What an action does to its slice, as a pure function. */
export type Operations<State, Payloads> = {
  [T in keyof Payloads]: (state: State, action: { payload: Payloads[T] }) => State
}

/** An action that a slice does not know leaves it as it was. */
export const createReducer =
  <State, Payloads>(operations: Operations<State, Payloads>) =>
  (state: State, action: ActionOf<Payloads>): State => {
    const { type, payload } = action as { type: keyof Payloads; payload: Payloads[keyof Payloads] }
    return Object.hasOwn(operations, type) ? operations[type](state, { payload }) : state
  }
