import { cloneElement, type PointerEvent, type ReactElement, useRef } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { DragByTopProps } from './DragByTopProps'
import { MIN_HEADER_HEIGHT } from './placeSheet'

/** Less is a press with an unsteady finger. */
const LEAST_MOVE = 4

/** The browser's own events: the gesture library would double the scripts of a sheet. */
export function DragByTop({ isDraggable, onBegin, onMove, onEnd, children }: DragByTopProps) {
  const drag = useRef<{ from: number; isMoving: boolean }>(undefined)

  const handlers = {
    onPointerDown({ isPrimary, button, clientY, currentTarget }: PointerEvent) {
      const isTop = clientY - currentTarget.getBoundingClientRect().top < MIN_HEADER_HEIGHT
      if (isDraggable && isPrimary && button === 0 && isTop) drag.current = { from: clientY, isMoving: false }
    },
    onPointerMove({ clientY, currentTarget, pointerId, buttons }: PointerEvent) {
      // The mouse was released beside the sheet.
      if (buttons === 0) end()
      if (!drag.current) return
      const translationY = clientY - drag.current.from
      if (!drag.current.isMoving) {
        if (Math.abs(translationY) < LEAST_MOVE) return
        drag.current.isMoving = true
        // The button under the finger is not pressed at the end.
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

// The browser leaves the drag to the sheet; lists in it still scroll.
const styles = StyleSheet.create({ sheet: { touchAction: 'none' } as ViewStyle })
