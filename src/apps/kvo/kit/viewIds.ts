import { Platform } from 'react-native'
import { isInternal } from '../base/constants/build'

/** Returns the options that set a tab's view ID, like `injectViewId` for components. */
export function injectTabBarViewId(id?: string, isUnprefixed = false) {
  if (!isInternal || !id) return {}
  const value = isUnprefixed ? id : `test-${id}`
  return Platform.OS === 'android' ? { tabBarAccessibilityLabel: value } : { tabBarTestID: value }
}

/** Converts a displayed name into a view ID by removing its spaces. */
export function removeSpaces(text: string): string
export function removeSpaces(text?: string): string | undefined
export function removeSpaces(text?: string) {
  return text?.replaceAll(' ', '')
}
