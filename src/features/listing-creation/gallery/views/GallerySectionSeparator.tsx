import { Divider, useVimble } from '@vimble/packages/listing-creation'
import type { StyleProp, ViewStyle } from 'react-native'

/** Reaches the edges of the screen, past the padding of the step. */
export const GallerySectionSeparator = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Divider style={[{ marginHorizontal: -useVimble().spacing('x4') }, style]} />
)
