import { View } from 'react-native'
import { useLowerEdge } from './bottomElements'

/**
 * Put this at the end of scrolling content, so that the last controls can be scrolled out from below a message that
 * stays. Temporary messages take no space.
 */
export function SnackbarSpacer() {
  const height = useLowerEdge('message')
  return useLowerEdge('notice') > 0 && <View style={{ height }} />
}
