import { Platform } from 'react-native'

/** Marks the selected one of several buttons. Browsers don't know selected buttons, only pressed ones. */
export const selectedProps = (isChosen?: boolean): object =>
  Platform.OS === 'web' ? { 'aria-pressed': isChosen } : { accessibilityState: { selected: isChosen } }
