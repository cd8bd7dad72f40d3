import { type AccessibilityProps, Platform } from 'react-native'

/** What screen readers can move. An iPhone lets nothing be moved that has the browsers' role. */
export const asSlider: Pick<AccessibilityProps, 'role' | 'accessibilityRole'> =
  Platform.OS === 'web' ? { role: 'slider' } : { accessibilityRole: 'adjustable' }
