import type { ComponentType } from 'react'
import type { PressableProps } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import type { SurfaceProps } from '../surface/SurfaceProps'
import type { RadiusToken } from '../theme/tokenPaths'

type PressHandlers = Pick<PressableProps, 'onPress' | 'onLongPress' | 'onPressIn' | 'onPressOut'>

/** What both labelled badges take. */
export interface BadgeFrameProps extends SurfaceProps, PressHandlers {
  /** Filled, or with any other type outlined. */
  type?: 'primary' | 'secondary' | (string & {})
  inactivated?: boolean
}

interface Differences {
  /** The theme settles the corners. */
  themedCorners?: boolean
  /** Badges with a handler can be pressed. */
  pressable?: boolean
}

const isPressed = ({ onPress, onLongPress, onPressIn, onPressOut }: PressHandlers) =>
  Boolean(onPress || onLongPress || onPressIn || onPressOut)

/** What the badges of a package stand on. */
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

  // Without a handler it stays a plain view, and leaves touches to the card or row in which it stands.
  const Frame = ({ testID = defaultTestID, ...rest }: SurfaceProps & PressHandlers) => {
    const Host = (pressable && isPressed(rest) ? Surface.Pressable : Surface) as ComponentType<SurfaceProps>
    return <Host borderRadius={useCorners()} {...rest} testID={testID} />
  }

  return { ...foundation, defaultTestID, useCorners, Frame }
}

export type BadgeBase = ReturnType<typeof createBadgeBase>
