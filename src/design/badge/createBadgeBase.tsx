import type { ComponentType } from 'react'
import type { PressableProps } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import type { SurfaceProps } from '../surface/SurfaceProps'
import type { RadiusToken } from '../theme/tokenPaths'

type PressHandlers = Pick<PressableProps, 'onPress' | 'onLongPress' | 'onPressIn' | 'onPressOut'>

/** Props that `Badge` and `BadgeSmall` share. */
export interface BadgeFrameProps extends SurfaceProps, PressHandlers {
  /** "primary" is filled. Any other type is outlined. */
  type?: 'primary' | 'secondary' | (string & {})
  inactivated?: boolean
}

interface Differences {
  /** Takes the corner radius from the theme. */
  themedCorners?: boolean
  /** Whether badges react to presses. Otherwise, their press handlers are ignored. */
  pressable?: boolean
}

const isPressed = ({ onPress, onLongPress, onPressIn, onPressOut }: PressHandlers) =>
  Boolean(onPress || onLongPress || onPressIn || onPressOut)

/** Creates the hooks and the frame that a design package's badges share. */
export function createBadgeBase(
  foundation: Foundation,
  { themedCorners = false, pressable = false }: Differences = {}
) {
  const { useVimble, Surface, defaultTestIDs } = foundation
  const defaultTestID = defaultTestIDs ? 'vimble-badge' : undefined

  const useCorners = (): RadiusToken => {
    const vimble = useVimble()
    return themedCorners ? vimble.badgeBorderRadius() : 'small'
  }

  // Without a press handler, use a plain view, so that touches reach the card or row around the badge.
  const Frame = ({ testID = defaultTestID, ...rest }: SurfaceProps & PressHandlers) => {
    const Host = (pressable && isPressed(rest) ? Surface.Pressable : Surface) as ComponentType<SurfaceProps>
    return <Host borderRadius={useCorners()} {...rest} testID={testID} />
  }

  return { ...foundation, defaultTestID, useCorners, Frame }
}

export type BadgeBase = ReturnType<typeof createBadgeBase>
