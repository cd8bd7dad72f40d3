import { Platform } from 'react-native'

/** Marks the chosen one among buttons. Browsers know no selected button, but pressed ones. */
export const asChosen = (isChosen?: boolean): object =>
  Platform.OS === 'web' ? { 'aria-pressed': isChosen } : { accessibilityState: { selected: isChosen } }
