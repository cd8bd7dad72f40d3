import { Platform } from 'react-native'

/** Marks the selected one of several buttons. Browsers don't know selected buttons, only pressed ones. */
export const selectedProps = (isSelected?: boolean): object =>
  Platform.OS === 'web' ? { 'aria-pressed': isSelected } : { accessibilityState: { selected: isSelected } }
