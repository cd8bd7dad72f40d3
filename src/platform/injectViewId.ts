import { Platform } from 'react-native'
import { settings } from './settings'

/** The properties by which tests find a view; only internal builds carry them. */
export function injectViewId(id?: string) {
  if (!id || settings.flavor !== 'internal') return {}
  const testID = `test-${id}`
  return Platform.OS === 'android' ? { testID, accessible: true, accessibilityLabel: testID } : { testID }
}
