import { Platform } from 'react-native'
import { settings } from '../build/settings'

/** Returns the props that set a view's test ID. Returns no props outside internal builds. */
export function injectViewId(id?: string) {
  if (!id || settings.flavor !== 'internal') return {}
  const testID = `test-${id}`
  return Platform.OS === 'android' ? { testID, accessible: true, accessibilityLabel: testID } : { testID }
}
