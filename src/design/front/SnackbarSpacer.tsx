import { View } from 'react-native'
import { useLowerEdge } from './bottomElements'

/**
 * Space at the end of scrolling content, so that a persistent message doesn't cover the last controls. Temporary
 * messages get no space.
 */
export function SnackbarSpacer() {
  const height = useLowerEdge('message')
  return useLowerEdge('notice') > 0 && <View style={{ height }} />
}
