import { Platform } from 'react-native'
import { isInternal } from '../base/constants/build'

/** As `injectViewId`, for the options of a tab; `isWhole` takes the identifier as it stands. */
export function injectTabBarViewId(id?: string, isWhole = false) {
  if (!isInternal || !id) return {}
  const value = isWhole ? id : `test-${id}`
  return Platform.OS === 'android' ? { tabBarAccessibilityLabel: value } : { tabBarTestID: value }
}

/** Makes an identifier of a name that agents read. */
export function removeSpaces(text: string): string
export function removeSpaces(text?: string): string | undefined
export function removeSpaces(text?: string) {
  return text?.replaceAll(' ', '')
}
