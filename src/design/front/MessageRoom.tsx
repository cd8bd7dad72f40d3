import { View } from 'react-native'
import { useLowerEdge } from './lowerEdge'

/** Stands at the end of what scrolls, so that its last controls can be brought out from below the messages. */
export const MessageRoom = () => <View style={{ height: useLowerEdge('message') }} />
