import { Divider, useVimble } from '@vimble/packages/listing-creation'
import type { StyleProp, ViewStyle } from 'react-native'

/** Full-width line between two sections. The negative margin cancels the step's padding. */
export const GallerySectionSeparator = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Divider style={[{ marginHorizontal: -useVimble().spacing('x4') }, style]} />
)
