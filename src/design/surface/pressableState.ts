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

const idle: PressableState = { pressed: false, hovered: false, focused: false, disabled: false }
const disabledState: PressableState = { ...idle, disabled: true }

const valueFor = <T>(value: StateDependent<T>, state: PressableState): T | undefined =>
  typeof value === 'function' ? (value as (state: PressableState) => T | undefined)(state) : value

/**
 * Returns whether to mark an element as focused. In browsers, only a focus by keyboard counts. After a touch or click,
 * the element would stay marked until the next touch.
 */
const isFocusVisible = (event: { target: unknown }) =>
  Platform.OS !== 'web' || (event.target as Element).matches(':focus-visible')

/** Returns stable event handlers, so that a render doesn't set up the platform's press handling again. */
function watch(caller: RefObject<Watched>, change: (update: (state: PressableState) => PressableState) => void) {
  const trackState =
    <K extends keyof Watched>(name: K, flag: keyof PressableState, on: boolean | typeof isFocusVisible) =>
    (event: never) => {
      const value = typeof on === 'function' ? on(event) : on
      change(state => (state[flag] === value ? state : { ...state, [flag]: value }))
      ;(caller.current[name] as ((event: never) => void) | null | undefined)?.(event)
    }
  return {
    onPressIn: trackState('onPressIn', 'pressed', true),
    onPressOut: trackState('onPressOut', 'pressed', false),
    onHoverIn: trackState('onHoverIn', 'hovered', true),
    onHoverOut: trackState('onHoverOut', 'hovered', false),
    onFocus: trackState('onFocus', 'focused', isFocusVisible),
    onBlur: trackState('onBlur', 'focused', false)
  } as Watched
}

/**
 * Tracks the state of a `Surface.Pressable`, for controls whose parts depend on it. Pass all `props` to the surface,
 * and `state` to the parts.
 */
export function usePressableState<P extends PressableSurfaceProps>(callerProps: P) {
  const caller = useRef<Watched>(callerProps)
  caller.current = callerProps
  const [interaction, setInteraction] = useState(idle)
  const [handlers] = useState(() => watch(caller, setInteraction))

  // Reset the state, because the platform doesn't report the end of a press or of hovering while disabled.
  if (callerProps.disabled && interaction !== idle) setInteraction(idle)
  const state = callerProps.disabled ? disabledState : interaction

  const { backgroundColor, borderColor, foregroundColor, elevation, style, children } = callerProps
  const props = {
    ...callerProps,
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
