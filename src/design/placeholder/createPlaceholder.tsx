import type { DimensionValue, ViewProps, ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { themedStyle } from '../theme/themedStyle'
import type { RadiusToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import { PulsingView } from './PulsingView'

type Size = number | `${number}%` | 'auto'

export interface PlaceholderProps extends Omit<ViewProps, 'children'> {
  /** Any value but "glow" turns the animation off. */
  animation?: 'glow' | (string & {})
  width?: Size
  height?: Size
  borderRadius?: RadiusToken
}

const block = themedStyle(
  ({ color, borderRadius }: Vimble, width: Size, height: Size, radius: RadiusToken): ViewStyle => ({
    backgroundColor: color('fill/inactive/tertiary'),
    width: width as DimensionValue,
    height: height as DimensionValue,
    borderRadius: borderRadius(radius)
  })
)

/** Creates a placeholder for a text or an image that is still loading. */
export const createPlaceholder = ({ useVimble }: Foundation) =>
  function Placeholder({
    animation = 'glow',
    width = 'auto',
    height = 'auto',
    borderRadius = 'full',
    style,
    testID,
    ...rest
  }: PlaceholderProps) {
    return (
      <PulsingView
        {...rest}
        isGlowing={animation === 'glow'}
        testID={testID || 'vimble-placeholder'}
        style={[block(useVimble(), width, height, borderRadius), style]}
      />
    )
  }
