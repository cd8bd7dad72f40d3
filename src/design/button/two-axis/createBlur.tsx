import { BlurView } from 'expo-blur'
import { StyleSheet, type ViewStyle } from 'react-native'
import { themedStyle } from '../../theme/themedStyle'
import type { RadiusToken } from '../../theme/tokenPaths'
import type { Vimble } from '../../theme/Vimble'

const corners = themedStyle(
  ({ borderRadius }: Vimble, radius: RadiusToken): ViewStyle => ({ borderRadius: borderRadius(radius) })
)

/** Creates the blur behind a translucent button. */
export const createBlur =
  (useVimble: () => Vimble) =>
  ({ radius }: { radius: RadiusToken }) => (
    <BlurView intensity={8} style={[StyleSheet.absoluteFill, corners(useVimble(), radius)]} />
  )
