import { Divider, useVimble } from '@vimble/packages/listing-creation'
import type { StyleProp, ViewStyle } from 'react-native'

/** Extends past the step's padding to the edges of the screen. */
export const GallerySectionSeparator = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Divider style={[{ marginHorizontal: -useVimble().spacing('x4') }, style]} />
)
