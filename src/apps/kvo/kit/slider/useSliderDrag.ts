import { useRef, useState } from 'react'
import type { GestureResponderHandlers } from 'react-native'
import type { SliderSettings } from './defaults'

/** How far a finger has to move to start a drag. Until then, it may be scrolling the screen. */
const THRESHOLD = 4

interface Drag {
  marker: number
  /** Position where the drag started. */
  from: number
  position: number
}

const clamp = (value: number, from: number, to: number) => Math.min(Math.max(value, from), to)

/** Handles touches and key presses on a slider, and converts them into values. */
export function useSliderDrag(settings: SliderSettings) {
  const { min, max, step, sliderLength, touchDimensions, snapped, allowOverlap, enabledOne, enabledTwo } = settings
  const range = max - min || 1
  const toPosition = (value: number) => ((clamp(value, min, max) - min) / range) * sliderLength
  const toValue = (position: number) => {
    const steps = Math.round(((position / sliderLength) * range) / step)
    // Remove rounding errors such as that of 0.1 + 0.2.
    return clamp(Number((min + steps * step).toFixed(10)), min, max)
  }

  const markerValues = settings.values.length > 0 ? settings.values.slice(0, 2) : [min]
  const restingPositions = markerValues.map(toPosition)
  const [drag, setDrag] = useState<Drag>()
  const touch = useRef<{ x: number; pageX: number; pageY: number; drag?: Drag }>(undefined)

  /** Keeps a marker from passing the other marker. */
  const limitPosition = (marker: number, position: number) => {
    const gap = allowOverlap ? 0 : Math.max(settings.minMarkerOverlapDistance, (step / range) * sliderLength)
    const from = marker === 1 ? restingPositions[0]! + gap : 0
    const to = marker === 0 && restingPositions.length > 1 ? restingPositions[1]! - gap : sliderLength
    return clamp(position, from, Math.max(from, to))
  }
  const valuesWith = (marker: number, position: number) =>
    markerValues.map((value, index) => (index === marker ? toValue(position) : value))

  const finish = (marker: number, position: number) => settings.onValuesChangeFinish(valuesWith(marker, position))

  const nearest = (x: number) => {
    const enabled = [enabledOne, enabledTwo]
    const enabledMarkers = restingPositions.map((_, index) => index).filter(index => enabled[index])
    return enabledMarkers.sort(
      (one, other) => Math.abs(restingPositions[one]! - x) - Math.abs(restingPositions[other]! - x)
    )[0]
  }
  const isOnMarker = (marker: number, x: number) => Math.abs(restingPositions[marker]! - x) <= touchDimensions.width / 2

  const end = () => {
    touch.current = undefined
    setDrag(undefined)
  }
  const handlers: GestureResponderHandlers = {
    onStartShouldSetResponder: () => nearest(0) !== undefined,
    // Keep the touch once a marker is being dragged. Until then, the touch can still scroll.
    onResponderTerminationRequest: () => !touch.current?.drag,
    onResponderGrant: ({ nativeEvent: { locationX: x, pageX, pageY } }) => {
      touch.current = { x, pageX, pageY }
    },
    onResponderMove: ({ nativeEvent: { pageX, pageY } }) => {
      const start = touch.current
      if (!start) return
      const distance = pageX - start.pageX
      const marker = start.drag?.marker ?? nearest(start.x)
      if (marker === undefined) return
      if (!start.drag) {
        const isGrabbed = isOnMarker(marker, start.x)
        if (Math.abs(distance) < THRESHOLD || (!isGrabbed && !settings.enableSliderClick)) return
        // Measure from the middle of a grabbed marker, not from the touch, so that the marker doesn't jump.
        start.drag = {
          marker,
          from: isGrabbed ? restingPositions[marker]! : start.x,
          position: restingPositions[marker]!
        }
        settings.onValuesChangeStart([...markerValues])
      }
      if (Math.abs(pageY - start.pageY) > touchDimensions.slipDisplacement) return
      const position = limitPosition(marker, start.drag.from + distance)
      const hasNewValue = toValue(position) !== toValue(start.drag.position)
      start.drag = { ...start.drag, position }
      setDrag(start.drag)
      if (hasNewValue) settings.onValuesChange(valuesWith(marker, position))
      settings.onMarkersPosition(restingPositions.map((other, index) => (index === marker ? position : other)))
    },
    onResponderRelease: () => {
      const start = touch.current
      end()
      if (!start) return
      if (start.drag) return finish(start.drag.marker, start.drag.position)
      const marker = nearest(start.x)
      if (marker !== undefined && settings.enableSliderClick && !isOnMarker(marker, start.x))
        finish(marker, limitPosition(marker, start.x))
    },
    onResponderTerminate: end
  }

  const positions = restingPositions.map((position, index) => {
    if (drag?.marker !== index) return position
    return snapped ? toPosition(toValue(drag.position)) : drag.position
  })
  return {
    values: drag ? valuesWith(drag.marker, drag.position) : markerValues,
    positions,
    pressed: drag?.marker,
    handlers,
    moveBy: (marker: number, steps: number) => {
      const value = clamp(markerValues[marker]! + steps * step, min, max)
      finish(marker, limitPosition(marker, toPosition(value)))
    }
  }
}
