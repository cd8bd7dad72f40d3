import { trapFocus } from '@platform/accessibility/trapFocus'
import { noFocusRing } from '@vimble/foundation/noFocusRing'
import { useOutsidePress } from '@vimble/foundation/useOutsidePress'
import { webProps } from '@vimble/foundation/webProps'
import { useCloseGuard } from '@vimble/front/closeGuard'
import { useOpenModal } from '@vimble/front/windows'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'

export interface Box {
  x: number
  y: number
  width: number
  height: number
}

export type Area = Pick<Box, 'width' | 'height'>

interface OverlayProps {
  /** View to place the children next to. */
  target?: View | null
  /** Called for presses outside the children and for the back button. */
  onDismiss: () => void
  /** Renders the content of the overlay. Gets the overlay's size and, if there is a target, the target's position. */
  children: (area: Area, target?: Box) => ReactNode
}

const measure = (view: View) =>
  new Promise<Box>(resolve => view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })))

/** Covers the app, and passes its own size and the position of the target to the children. */
export function Overlay({ target, onDismiss, children }: OverlayProps) {
  const container = useRef<View>(null)
  const window = useWindowDimensions()
  const pressOutside = useOutsidePress(onDismiss)
  useCloseGuard()
  const [layout, setLayout] = useState<{ area: Area; target?: Box }>()

  useOpenModal(onDismiss)
  useEffect(() => (container.current ? trapFocus(container.current) : undefined), [])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the target moves when the phone is rotated
  useEffect(() => {
    let isCurrent = true
    const measureAll = async (view: View) => {
      const [area, box] = await Promise.all([measure(view), target ? measure(target) : undefined])
      if (isCurrent) setLayout({ area, target: box && { ...box, x: box.x - area.x, y: box.y - area.y } })
    }
    if (container.current) void measureAll(container.current)
    return () => {
      isCurrent = false
    }
  }, [target, window.width, window.height])

  return (
    <View
      ref={container}
      // Keep this view: iOS removes views without visible styles, and with them the screen reader's escape gesture.
      collapsable={false}
      onAccessibilityEscape={onDismiss}
      {...webProps({ tabIndex: -1 })}
      style={[StyleSheet.absoluteFill, noFocusRing]}
    >
      <Pressable style={StyleSheet.absoluteFill} accessible={false} tabIndex={-1} onPress={pressOutside} />
      {layout && children(layout.area, layout.target)}
    </View>
  )
}
