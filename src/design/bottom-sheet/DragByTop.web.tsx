import { cloneElement, type PointerEvent, type ReactElement, useRef } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { DragByTopProps } from './DragByTopProps'
import { MIN_HEADER_HEIGHT } from './placeSheet'

/** Minimum distance of a drag, in pixels. Shorter movements count as a press. */
const LEAST_MOVE = 4

/**
 * Lets the user drag a sheet by its top. Doesn't use the gesture library, which would double the code that a sheet
 * loads.
 */
export function DragByTop({ isDraggable, onBegin, onMove, onEnd, children }: DragByTopProps) {
  const drag = useRef<{ from: number; isMoving: boolean }>(undefined)

  const handlers = {
    onPointerDown({ isPrimary, button, clientY, currentTarget }: PointerEvent) {
      const isTop = clientY - currentTarget.getBoundingClientRect().top < MIN_HEADER_HEIGHT
      if (isDraggable && isPrimary && button === 0 && isTop) drag.current = { from: clientY, isMoving: false }
    },
    onPointerMove({ clientY, currentTarget, pointerId, buttons }: PointerEvent) {
      // The mouse button was released outside the sheet.
      if (buttons === 0) end()
      if (!drag.current) return
      const translationY = clientY - drag.current.from
      if (!drag.current.isMoving) {
        if (Math.abs(translationY) < LEAST_MOVE) return
        drag.current.isMoving = true
        // Capture the pointer, so that the drag doesn't end with a press on the button under the finger.
        currentTarget.setPointerCapture(pointerId)
        onBegin()
      }
      onMove(translationY)
    },
    onPointerUp: end,
    onPointerCancel: end
  }

  function end() {
    if (drag.current?.isMoving) onEnd()
    drag.current = undefined
  }

  const sheet = children as ReactElement<{ style: StyleProp<ViewStyle> }>
  return cloneElement(sheet, { ...handlers, style: [sheet.props.style, styles.sheet] })
}

// Stops the browser from handling the drag itself. Lists in the sheet still scroll.
const styles = StyleSheet.create({ sheet: { touchAction: 'none' } as ViewStyle })
