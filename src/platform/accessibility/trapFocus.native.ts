import { AccessibilityInfo, type HostInstance } from 'react-native'
import { coverBelow, type Layer } from './coverBelow'

/** Moves the focus of screen readers into a sheet, and traps it there until the returned function is called. */
export function trapFocus(view: unknown): () => void {
  const sheet = view as HostInstance & Layer
  const uncover = coverBelow(sheet, (layer, isCovered) =>
    layer.setNativeProps({
      importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto',
      accessibilityElementsHidden: isCovered
    })
  )
  AccessibilityInfo.sendAccessibilityEvent(sheet, 'focus')
  return uncover
}
