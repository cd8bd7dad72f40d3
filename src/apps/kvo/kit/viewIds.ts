import { Platform } from 'react-native'
import { isInternal } from '../base/constants/build'

/** Like `injectViewId`, for the options of a tab. */
export function injectTabBarViewId(id?: string, isUnprefixed = false) {
  if (!isInternal || !id) return {}
  const value = isUnprefixed ? id : `test-${id}`
  return Platform.OS === 'android' ? { tabBarAccessibilityLabel: value } : { tabBarTestID: value }
}

/** Turns a displayed name into a view ID. */
export function removeSpaces(text: string): string
export function removeSpaces(text?: string): string | undefined
export function removeSpaces(text?: string) {
  return text?.replaceAll(' ', '')
}
