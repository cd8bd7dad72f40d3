import { type RefObject, useRef, useState } from 'react'
import { Platform, type PressableProps } from 'react-native'
import type { PressableSurfaceProps } from './SurfaceProps'

export interface PressableState {
  pressed: boolean
  hovered: boolean
  focused: boolean
  disabled: boolean
}

export type StateDependent<T> = T | ((state: PressableState) => T | undefined)

type Watched = Pick<PressableProps, 'onPressIn' | 'onPressOut' | 'onHoverIn' | 'onHoverOut' | 'onFocus' | 'onBlur'>

const atRest: PressableState = { pressed: false, hovered: false, focused: false, disabled: false }
const atRestDisabled: PressableState = { ...atRest, disabled: true }

const valueFor = <T>(value: StateDependent<T>, state: PressableState): T | undefined =>
  typeof value === 'function' ? (value as (state: PressableState) => T | undefined)(state) : value

/** Browsers focus what is touched or clicked as well, and would leave it marked until the next touch. */
const isFocusVisible = (event: { target: unknown }) =>
  Platform.OS !== 'web' || (event.target as Element).matches(':focus-visible')

/** Handlers that keep their identity, so that a redraw does not set the platform's press handling up anew. */
function watch(caller: RefObject<Watched>, change: (update: (state: PressableState) => PressableState) => void) {
  const note =
    <K extends keyof Watched>(name: K, flag: keyof PressableState, on: boolean | typeof isFocusVisible) =>
    (event: never) => {
      const value = typeof on === 'function' ? on(event) : on
      change(state => (state[flag] === value ? state : { ...state, [flag]: value }))
      ;(caller.current[name] as ((event: never) => void) | null | undefined)?.(event)
    }
  return {
    onPressIn: note('onPressIn', 'pressed', true),
    onPressOut: note('onPressOut', 'pressed', false),
    onHoverIn: note('onHoverIn', 'hovered', true),
    onHoverOut: note('onHoverOut', 'hovered', false),
    onFocus: note('onFocus', 'focused', isFocusVisible),
    onBlur: note('onBlur', 'focused', false)
  } as Watched
}

/**
 * The state of one `Surface.Pressable`, for a control whose parts colour themselves by it.
 * Give `props` whole to that surface, and `state` to the parts.
 */
export function usePressableState<P extends PressableSurfaceProps>(given: P) {
  const caller = useRef<Watched>(given)
  caller.current = given
  const [interaction, setInteraction] = useState(atRest)
  const [handlers] = useState(() => watch(caller, setInteraction))

  // The platform reports no release and no leaving while disabled.
  if (given.disabled && interaction !== atRest) setInteraction(atRest)
  const state = given.disabled ? atRestDisabled : interaction

  const { backgroundColor, borderColor, foregroundColor, elevation, style, children } = given
  const props = {
    ...given,
    ...handlers,
    backgroundColor: valueFor(backgroundColor, state),
    borderColor: valueFor(borderColor, state),
    foregroundColor: valueFor(foregroundColor, state),
    elevation: valueFor(elevation, state),
    style: typeof style === 'function' ? style(state) : style,
    children: typeof children === 'function' ? children(state) : children
  }
  return { props, state }
}
