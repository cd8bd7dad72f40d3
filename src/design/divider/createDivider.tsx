import { View, type ViewProps, type ViewStyle } from 'react-native'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'

const line = themedStyle(
  ({ color }: Vimble): ViewStyle => ({ height: 1, backgroundColor: color('border/active/secondary') })
)

export function createDivider(useVimble: () => Vimble) {
  const Divider = ({ style, ...rest }: ViewProps) => <View {...rest} style={[line(useVimble()), style]} />
  Divider.displayName = 'Divider'
  return Divider
}
