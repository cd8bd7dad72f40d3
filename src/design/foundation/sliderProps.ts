import { type AccessibilityProps, Platform } from 'react-native'

/** Role of controls that screen readers can adjust. On iPhones, adjusting doesn't work with the role "slider". */
export const sliderProps: Pick<AccessibilityProps, 'role' | 'accessibilityRole'> =
  Platform.OS === 'web' ? { role: 'slider' } : { accessibilityRole: 'adjustable' }
