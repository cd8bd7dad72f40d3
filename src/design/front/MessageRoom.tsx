import { View } from 'react-native'
import { useLowerEdge } from './lowerEdge'

/**
 * Stands at the end of what scrolls, so that its last controls can be brought out from below a notice that stays.
 * For messages that pass, nothing moves.
 */
export function MessageRoom() {
  const height = useLowerEdge('message')
  return useLowerEdge('notice') > 0 && <View style={{ height }} />
}
