import type { ReactNode } from 'react'
import type { PressableProps, StyleProp, ViewProps, ViewStyle } from 'react-native'
import type { ColorToken, ElevationToken, RadiusToken } from '../theme/tokenPaths'
import type { PressableState, StateDependent } from './pressableState'

interface BorderProps {
  borderWidth?: number
  borderTopWidth?: number
  borderBottomWidth?: number
  borderStartWidth?: number
  borderEndWidth?: number
  borderRadius?: RadiusToken
  borderTopStartRadius?: RadiusToken
  borderTopEndRadius?: RadiusToken
  borderBottomStartRadius?: RadiusToken
  borderBottomEndRadius?: RadiusToken
}

export interface SurfaceProps extends ViewProps, BorderProps {
  backgroundColor?: ColorToken
  /** Colour of an overlay above the children. */
  foregroundColor?: ColorToken
  borderColor?: ColorToken
  elevation?: ElevationToken
}

export interface PressableSurfaceProps extends Omit<PressableProps, 'style' | 'children'>, BorderProps {
  backgroundColor?: StateDependent<ColorToken | undefined>
  foregroundColor?: StateDependent<ColorToken | undefined>
  borderColor?: StateDependent<ColorToken | undefined>
  elevation?: StateDependent<ElevationToken | undefined>
  style?: StyleProp<ViewStyle> | ((state: PressableState) => StyleProp<ViewStyle>)
  children?: ReactNode | ((state: PressableState) => ReactNode)
}

/**
 * Surface props that screens can set on a control. Excludes press handling and the props in `Own`, which the control
 * sets itself.
 */
export type ControlProps<Own extends keyof PressableSurfaceProps> = Omit<
  PressableSurfaceProps,
  'style' | 'children' | 'onPress' | Own
> & {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
