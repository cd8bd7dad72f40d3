import { useEffectEvent } from '@platform/useEffectEvent'
import { measureInApp } from '@vimble/foundation/measureInApp'
import { Children, cloneElement, type ReactElement, type Ref, useEffect, useRef } from 'react'
import type { View } from 'react-native'
import type { Measure } from './placement'

interface Measurable {
  ref?: Ref<View>
  onLayout?: () => void
}

interface MeasurableProviderProps {
  /** A view, or a component that hands `ref` and `onLayout` on to one. */
  children: ReactElement
  onMeasure: (measure: Measure) => void
  /** Adds the height of the phone's status bar. */
  shouldUseTopInsets?: boolean
  /** A new value has the child measured again: it may have been scrolled since. */
  occasion?: string
}

/** Tells where on the screen its child lies. */
export function MeasurableProvider({
  children,
  onMeasure,
  shouldUseTopInsets = false,
  occasion
}: MeasurableProviderProps) {
  const view = useRef<View>(null)
  const measure = () => measureInApp(view.current, onMeasure, shouldUseTopInsets)
  const measureAgain = useEffectEvent(measure)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the occasion is what calls for it
  useEffect(() => measureAgain(), [occasion])
  return cloneElement(Children.only(children) as ReactElement<Measurable>, { ref: view, onLayout: measure })
}
