import { Platform } from 'react-native'
import { settings } from './settings'

/** Returns the props by which tests find a view. Only internal builds have them. */
export function injectViewId(id?: string) {
  if (!id || settings.flavor !== 'internal') return {}
  const testID = `test-${id}`
  return Platform.OS === 'android' ? { testID, accessible: true, accessibilityLabel: testID } : { testID }
}
