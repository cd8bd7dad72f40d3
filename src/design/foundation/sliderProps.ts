import { type AccessibilityProps, Platform } from 'react-native'

/** Role of controls that screen readers can adjust. On iPhones, that doesn't work with the browsers' role. */
export const sliderProps: Pick<AccessibilityProps, 'role' | 'accessibilityRole'> =
  Platform.OS === 'web' ? { role: 'slider' } : { accessibilityRole: 'adjustable' }
