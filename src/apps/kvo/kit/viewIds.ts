import { Platform } from 'react-native'
import { isInternal } from '../base/constants/build'

/** Like `injectViewId`, for the options of a tab. With `isWhole`, the ID gets no prefix. */
export function injectTabBarViewId(id?: string, isWhole = false) {
  if (!isInternal || !id) return {}
  const value = isWhole ? id : `test-${id}`
  return Platform.OS === 'android' ? { tabBarAccessibilityLabel: value } : { tabBarTestID: value }
}

/** Turns a displayed name into a view ID. */
export function removeSpaces(text: string): string
export function removeSpaces(text?: string): string | undefined
export function removeSpaces(text?: string) {
  return text?.replaceAll(' ', '')
}
