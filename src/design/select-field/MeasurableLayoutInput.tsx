import { cloneElement, type ReactElement, type Ref, useEffect, useRef } from 'react'
import type { View, ViewProps } from 'react-native'
import { measureInApp, type Place } from '../foundation/measureInApp'

interface MeasurableLayoutInputProps {
  /** The element to measure. */
  children: ReactElement<ViewProps & { ref?: Ref<View> }>
  onMeasure: (place: Place) => void
  /** Measures from the top of the screen instead of from below the status bar. */
  shouldUseTopInsets?: boolean
  /** Measures again when this becomes true, because scrolling moves an element without an `onLayout` event. */
  isNeeded?: boolean
}

export function MeasurableLayoutInput({
  children,
  onMeasure,
  shouldUseTopInsets = false,
  isNeeded = false
}: MeasurableLayoutInputProps) {
  const element = useRef<View>(null)
  const measure = () => measureInApp(element.current, onMeasure, shouldUseTopInsets)

  // biome-ignore lint/correctness/useExhaustiveDependencies: measures once each time it is needed
  useEffect(() => {
    if (isNeeded) measure()
  }, [isNeeded])

  return cloneElement(children, { ref: element, onLayout: measure })
}
