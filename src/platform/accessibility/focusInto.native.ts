import { AccessibilityInfo, type HostInstance } from 'react-native'

/** Moves the focus of screen readers to a view. */
export const focusInto = (view: unknown): void =>
  AccessibilityInfo.sendAccessibilityEvent(view as HostInstance, 'focus')
