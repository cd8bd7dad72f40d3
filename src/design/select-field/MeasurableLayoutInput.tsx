import { columnLeft } from '@platform/appColumn'
import { cloneElement, type ReactElement, type Ref, useEffect, useRef } from 'react'
import { StatusBar, type View, type ViewProps } from 'react-native'

/** Where an element lies in the window. */
export interface Place {
  x: number
  y: number
  width: number
  height: number
}

interface MeasurableLayoutInputProps {
  /** The element to measure. */
  children: ReactElement<ViewProps & { ref?: Ref<View> }>
  onMeasure: (place: Place) => void
  /** Counts from the top of the screen instead of from below the status bar. */
  shouldUseTopInsets?: boolean
  /** The place matters now: scrolling moves an element without laying it out. */
  isNeeded?: boolean
}

export function MeasurableLayoutInput({
  children,
  onMeasure,
  shouldUseTopInsets = false,
  isNeeded = false
}: MeasurableLayoutInputProps) {
  const element = useRef<View>(null)
  const inset = shouldUseTopInsets ? (StatusBar.currentHeight ?? 0) : 0
  const measure = () =>
    element.current?.measureInWindow((x, y, width, height) =>
      onMeasure({ x: x - columnLeft(), y: y + inset, width, height })
    )

  // biome-ignore lint/correctness/useExhaustiveDependencies: once each time it is needed
  useEffect(() => {
    if (isNeeded) measure()
  }, [isNeeded])

  return cloneElement(children, { ref: element, onLayout: measure })
}
