import { Platform } from 'react-native'

/**
 * Marks the selected button of a group. In browsers, a button can't be "selected" for screen readers, only "pressed".
 */
export const selectedProps = (isSelected?: boolean): object =>
  Platform.OS === 'web' ? { 'aria-pressed': isSelected } : { accessibilityState: { selected: isSelected } }
