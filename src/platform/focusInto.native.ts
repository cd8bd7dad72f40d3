import { AccessibilityInfo, type HostInstance } from 'react-native'

/** Brings screen readers to a view. */
export const focusInto = (view: unknown): void =>
  AccessibilityInfo.sendAccessibilityEvent(view as HostInstance, 'focus')
